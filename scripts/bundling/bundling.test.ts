import { transformSync } from '@babel/core';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';

import { checkIcons } from './checkIcons';
import { loadScripts } from './loadScripts';
import { planScripts } from './planScripts';

const importsOf = (code: string) =>
  transformSync(code, {
    filename: `${process.cwd()}/src/app/Example.ts`,
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript'] },
    plugins: ['./scripts/bundling/importDirectly'],
  })?.code?.split('\n');

test.each([
  [
    "import { Button, Error as Failure } from '@/components';",
    [
      'import { Button } from "../components/buttons/Button";',
      'import { ErrorView as Failure } from "../components/errors/ErrorView";',
    ],
  ],
  // Re-exported by several index files in a row.
  [
    "import { useSignOut } from '@/features/accounts';",
    ['import { useSignOut } from "../features/accounts/session/useSignOut";'],
  ],
  [
    "import { Colors, unknown } from '@/core/theme';",
    ["import { unknown } from '@/core/theme';", 'import { Colors } from "../core/theme/colors";'],
  ],
  // Re-exported by the index of another library.
  [
    "import { useNavigation } from '@react-navigation/native';",
    [
      'import { useNavigation } from "../../node_modules/@react-navigation/core/lib/module/useNavigation.js";',
    ],
  ],
  // Its index also prepares native animations, which browsers don't have.
  [
    "import Animated, { useSharedValue } from 'react-native-reanimated';",
    [
      'import * as Animated from "../../node_modules/react-native-reanimated/lib/module/Animated.js";',
      'import { useSharedValue } from "../../node_modules/react-native-reanimated/lib/module/hook/useSharedValue.js";',
    ],
  ],
  ["import { App } from './App';", ["import { App } from './App';"]],
  ["import { View } from 'react-native';", ["import { View } from 'react-native';"]],
])('%s imports from where it is', (code, expected) => expect(importsOf(code)).toEqual(expected));

test.each([
  [
    "import('@/features/meter').then(feature => feature.ConnectionMeterProgress);",
    'import("../features/meter/ConnectionMeterProgress").then(feature => feature.ConnectionMeterProgress);',
  ],
  ["import('expo').then(expo => expo.App);", "import('expo').then(expo => expo.App);"],
])('%s loads only what it needs', (code, expected) => expect(importsOf(code)).toEqual([expected]));

describe('an index', () => {
  let folder: string;
  beforeEach(() => {
    mkdirSync('.local', { recursive: true });
    folder = mkdtempSync(join('.local', 'index-'));
  });
  afterEach(() => rmSync(folder, { recursive: true }));

  const build = (effect: string) => {
    writeFileSync(join(folder, 'index.ts'), `export { a } from './a';\n${effect}\n`);
    return importsOf(`import { a } from '../../${folder}';`);
  };

  test.each(["import './register';", 'register(a);', 'if (a) register(a);'])(
    'fails the build if it does something: %s',
    effect => expect(() => build(effect)).toThrow(`index.ts:2: an index.ts only passes names on`),
  );

  test('is not bypassed if each platform has its own', () => {
    writeFileSync(join(folder, 'index.web.ts'), "export { a } from './b';");
    const code = `import { a } from '../../${folder}';`;
    expect(build('')).toEqual([code]);
  });

  test('may declare', () =>
    expect(build('export const b: string = "b";')).toEqual([
      `import { a } from "../../${folder}/a";`,
    ]));
});

test('files for one platform have the ending of the file that they replace', () => {
  // The bundler would silently take the other file for every platform.
  const lonely = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(path => {
    const [, name, ending] = /^(.*)\.(?:web|native|ios|android)\.(tsx?)$/.exec(path) ?? [];
    const other = ending === 'ts' ? 'tsx' : 'ts';
    return name && existsSync(join('src', `${name}.${other}`));
  });
  expect(lonely).toEqual([]);
});

test.each([
  ['pause ? "pauseIcon" : "homeIcon"', 'pauseIcon'],
  ['"homeIcon", pauseIcons, "profile"', undefined],
])('the code %s on the first screen needs another icon: %s', (code, late) => {
  const check = () => checkIcons(new Map([['/Today.tsx', code]]));
  if (late) expect(check).toThrow(`/Today.tsx shows "${late}"`);
  else expect(check).not.toThrow();
});

describe('the scripts of an app', () => {
  const LARGE = 50_000;
  const module = (needs: string[] = [], later: string[] = [], size = 1) => ({ needs, later, size });
  const feature = (name: string) => `/src/features/${name}/Screen.tsx`;
  const features = ['today', 'question', 'chat', 'quiz', 'us'].map(feature);
  const [today, question, chat, quiz, us] = features as [string, string, string, string, string];
  const modules = new Map([
    [
      '/index.ts',
      module(['/early', '/navigator'], ['/texts/en-US.json', '/welcome', '/events', ...features]),
    ],
    ['/early', module([], ['/react'])],
    ['/navigator', module(['/react'])],
    ['/react', module()],
    ['/welcome', module(['/button', '/logo'])],
    ['/button', module(['/react'])],
    ['/logo', module()],
    ['/signUp', module(['/button', '/list', '/motion', '/password'])],
    ['/motion', module()],
    ['/events', module(['/tabs', '/motion'])],
    ['/password', module()],
    ['/list', module(['/react'])],
    ['/tabs', module(['/list', '/button'])],
    ['/texts/en-US.json', module()],
    [today, module(['/tabs', '/react'], [chat])],
    [question, module(['/tabs', '/motion'])],
    [chat, module(['/tabs', '/editor', '/icon'])],
    [quiz, module(['/editor', '/icon'])],
    [us, module(['/icon'])],
    ['/editor', module(['/icon'], [], LARGE)],
    ['/icon', module(['/react'])],
  ]);
  const { scripts, loads } = planScripts(modules, '/index.ts', {
    early: ['/early'],
    stages: {
      welcome: ['/welcome'],
      next: ['/signUp'],
      app: [today],
      daily: [question],
      background: ['/events'],
    },
  });

  test('hold each module once, where those who need it find it', () => {
    expect(Object.fromEntries([...scripts].map(([name, paths]) => [name, [...paths]]))).toEqual({
      early: ['/react', '/early'],
      start: ['/button', '/index.ts', '/navigator'],
      welcome: ['/welcome', '/logo'],
      'next-app': ['/list'],
      'next-daily': ['/motion'],
      next: ['/signUp', '/password'],
      app: [today, '/tabs'],
      daily: [question],
      background: ['/events'],
      shared: ['/icon'],
      'chat-quiz': ['/editor'],
      'en-US': ['/texts/en-US.json'],
      chat: [chat],
      quiz: [quiz],
      us: [us],
    });
  });

  test('run after those that they need', () => {
    expect(Object.fromEntries(loads)).toEqual({
      '/react': [],
      '/texts/en-US.json': ['en-US'],
      '/welcome': ['welcome'],
      '/events': ['next-app', 'next-daily', 'app', 'background'],
      [today]: ['next-app', 'app'],
      [question]: ['next-app', 'next-daily', 'app', 'daily'],
      [chat]: ['next-app', 'app', 'shared', 'chat-quiz', 'chat'],
      [quiz]: ['shared', 'chat-quiz', 'quiz'],
      [us]: ['shared', 'us'],
    });
  });
});

describe('in a browser', () => {
  interface Element {
    rel?: string;
    src?: string;
    href?: string;
    onload?(): void;
    onerror?(): void;
  }
  const files = {
    'en-US': '/en.js',
    'fr-FR': '/fr.js',
    'de-DE': '/de.js',
    welcome: '/welcome.js',
    'next-app': '/next-app.js',
    next: '/next.js',
    app: '/app.js',
    'next-daily': '/next-daily.js',
    daily: '/daily.js',
    background: '/background.js',
    lottie: '/lottie.js',
    shared: '/shared.js',
    us: '/us.js',
  };
  let added: Element[];
  let root: { lang?: string };
  const missing = jest.fn();

  /** Starts a page and returns its script loader. */
  function open(stored: Record<string, string> = {}) {
    added = [];
    root = {};
    const page = {
      localStorage: stored,
      navigator: { language: 'de-AT' },
      document: {
        documentElement: root,
        createElement: () => ({ remove: () => undefined }),
        head: { append: (element: Element) => added.push(element) },
      },
      addEventListener: () => undefined,
      removeEventListener: () => undefined,
      dispatchEvent: missing,
    };
    const names = Object.keys(page);
    const run = new Function(
      ...names,
      'globalThis',
      `(${loadScripts})(...arguments[${names.length + 1}])`,
    );
    const scope: { __loadBundleAsync?: (names: string) => Promise<void> } = {};
    run(...Object.values(page), scope, [files]);
    return scope.__loadBundleAsync!;
  }
  const asked = () => added.flatMap(({ src }) => src ?? []);

  const returning = {
    'twained-plain-storage/language': 'fr-FR',
    'twained-settings-storage/SETTINGS_KEY': '{"onboardingFinished":true}',
  };

  test('the scripts that users get at once depend on what the app stores', () => {
    const writers = [
      'core/settings/items.ts',
      'services/storage/openEncryptedStore.ts',
      'app/start/setPageLanguage.web.ts',
    ];
    const code = writers.map(file => readFileSync(join('src', file), 'utf8')).join();
    const names = Object.keys(returning).flatMap(place => place.split('/'));
    names.forEach(name => expect(code).toContain(`'${name}'`));
  });

  test.each([
    ['newcomers', {}, 'de-DE', ['/welcome.js']],
    ['returning users', returning, 'fr-FR', ['/fr.js', '/next-app.js', '/app.js']],
    [
      'users whose language the app lacks',
      { ...returning, 'twained-plain-storage/language': 'es-ES' },
      'en-US',
      ['/en.js', '/next-app.js', '/app.js'],
    ],
  ])('%s get at once what they need', (_, stored, language, expected) => {
    open(stored);
    expect(root.lang).toBe(language);
    expect(asked()).toEqual(expected);
  });

  test('scripts are requested at once, and again when one did not come', async () => {
    jest.useFakeTimers();
    const load = open();
    const failLast = async () => {
      added.at(-1)!.onerror!();
      await jest.advanceTimersByTimeAsync(1000);
    };
    const first = load('app us');
    expect(asked()).toEqual(['/welcome.js', '/app.js', '/us.js']);
    added.at(-2)!.onload!();
    await failLast();
    await failLast();
    expect(asked().slice(3)).toEqual(['/us.js', '/us.js']);
    const outcome = expect(first).rejects.toThrow('Could not load /us.js');
    await failLast();
    await outcome;
    expect(missing).toHaveBeenCalledTimes(3);

    const second = load('app us');
    added.at(-1)!.onload!();
    await second;
    expect(asked().slice(5)).toEqual(['/us.js']);
    jest.useRealTimers();
  });
});
