import { transformSync } from '@babel/core';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { arrangeScripts } from './arrangeScripts';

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
  // Passed on by one index after the other.
  [
    "import { useSignOut } from '@/features/accounts';",
    ['import { useSignOut } from "../features/accounts/session/signOut/useSignOut";'],
  ],
  [
    "import { Colors, unknown } from '@/core/theme';",
    ["import { unknown } from '@/core/theme';", 'import { Colors } from "../core/theme/colors";'],
  ],
  ["import { App } from './App';", ["import { App } from './App';"]],
  ["import { View } from 'react-native';", ["import { View } from 'react-native';"]],
])('%s imports from where it is', (code, expected) => expect(importsOf(code)).toEqual(expected));

describe('an index that does something', () => {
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
    'fails the build: %s',
    effect => expect(() => build(effect)).toThrow(`index.ts:2: an index.ts only passes names on`),
  );

  test('may declare', () =>
    expect(build('export const b: string = "b";')).toEqual([
      `import { a } from "../../${folder}/a";`,
    ]));
});

interface Script {
  type: string;
  filename: string;
  source: string;
  metadata: { isAsync: boolean; requires: string[]; modulePaths: string[] };
}

const scriptOf = (name: string, modules: string[], requires: string[] = []): Script => ({
  type: 'js',
  filename: `js/${name}.js`,
  source: modules.join('\n'),
  metadata: { isAsync: !name.startsWith('_') && name !== 'index', requires, modulePaths: [] },
});

const moduleOf = (id: number, needed: string) => `__d(function(){/* ${id} */},${id},${needed});`;

const shared = 'js/__common-1.js';
const bundle = (screen = '[4]') => [
  scriptOf(
    'index',
    [
      moduleOf(0, '[1,2]'),
      moduleOf(1, '{"0":3,"paths":{"3":"/js/screen.js"}}'),
      moduleOf(2, '[4,6,null]'),
      // Much like the end of a module, but inside of one.
      `__d(function(){return/* 7 */[{},4,[4]]},7,{"0":6,"1":5,"paths":{"5":"/js/player.js"}});`,
    ],
    [shared],
  ),
  scriptOf('__common-1', [moduleOf(4, '[]')]),
  scriptOf('screen', [moduleOf(3, screen)]),
  scriptOf('player', [moduleOf(5, '[]')]),
];

async function arrange({ platform = 'web', dev = false, maps = false, scripts = bundle() } = {}) {
  const customSerializer = async () => ({ artifacts: scripts, assets: [] });
  const { serializer } = arrangeScripts({ serializer: { customSerializer } });
  const graph = { transformOptions: { platform } };
  const output = await serializer.customSerializer('index.ts', [], graph, {
    dev,
    serializerOptions: { includeSourceMaps: maps },
  });
  return output.artifacts as Script[];
}

const idsIn = ({ source }: Script) =>
  [...source.matchAll(/\/\* (\d+) \*\//g)].map(([, id]) => Number(id));

test('a page loads at once what it begins with, in two files, and the rest with its first use', async () => {
  const [later, first, second] = (await arrange()) as [Script, Script, Script];
  expect([first, second, later].map(idsIn)).toEqual([
    [0, 1],
    [2, 7],
    [4, 3, 5],
  ]);
  expect([first, second, later].map(({ metadata }) => metadata)).toMatchObject([
    { isAsync: false, requires: [] },
    { isAsync: false, requires: [first.filename] },
    { isAsync: true, requires: [] },
  ]);
  // Each way into it leads to the one file.
  const path = `/${later.filename}`;
  expect(first.source).toContain('},0,[1,2]);');
  expect(first.source).toContain(`},1,{"0":3,"paths":{"3":"${path}"}});`);
  expect(second.source).toContain(`},2,{"0":4,"1":6,"2":null,"paths":{"4":"${path}"}});`);
  expect(second.source).toContain(`[{},4,[4]]},7,{"0":6,"1":5,"paths":{"5":"${path}"}});`);
});

test('a file whose content changes gets another name, and so does the one that loads it', async () => {
  const before = (await arrange()).map(({ filename }) => filename);
  const after = await arrange({ scripts: bundle('[4,1]') });
  const kept = after.map(({ filename }) => before.includes(filename));
  expect(kept).toEqual([false, false, false]);
});

test.each([{ platform: 'android' }, { dev: true }, { maps: true }])(
  'the files stay as they are with %j',
  async options => expect(await arrange(options)).toEqual(bundle()),
);
