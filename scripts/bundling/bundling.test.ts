import { transformSync } from '@babel/core';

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
const bundled = [
  scriptOf(
    'index',
    [
      moduleOf(0, '[1,2]'),
      moduleOf(1, '{"0":3,"paths":{"3":"/js/screen.js"}}'),
      moduleOf(2, '[4,6]'),
      moduleOf(7, '{"0":5,"paths":{"5":"/js/player.js"}}'),
    ],
    [shared],
  ),
  scriptOf('__common-1', [moduleOf(4, '[]')]),
  scriptOf('screen', [moduleOf(3, '[4]')]),
  scriptOf('player', [moduleOf(5, '[]')]),
];

async function arrange(platform: string, includeSourceMaps = false): Promise<Script[]> {
  const customSerializer = async () => ({ artifacts: bundled, assets: [] });
  const { serializer } = arrangeScripts({ serializer: { customSerializer } });
  const graph = { transformOptions: { platform } };
  const output = await serializer.customSerializer('index.ts', [], graph, {
    serializerOptions: { includeSourceMaps },
  });
  return output.artifacts;
}

const idsIn = ({ source }: Script) =>
  [...source.matchAll(/\/\* (\d+) \*\//g)].map(([, id]) => Number(id));

test('a page loads at once what it begins with, in two files, and the rest with its first use', async () => {
  const scripts = await arrange('web');
  const eager = scripts.filter(({ metadata }) => !metadata.isAsync);
  expect(eager.map(idsIn)).toEqual([
    [0, 1],
    [2, 7],
  ]);
  expect(eager[1]?.metadata.requires).toEqual([eager[0]?.filename]);

  const later = scripts.filter(({ metadata }) => metadata.isAsync);
  expect(later.map(({ filename }) => filename)).toEqual(['js/player.js', shared]);
  expect(idsIn(later[1]!)).toEqual([4, 3]);
  const sources = eager.map(({ source }) => source).join('\n');
  // Each way into it leads to the one file.
  expect(sources).toContain(`},1,{"0":3,"paths":{"3":"/${shared}"}});`);
  expect(sources).toContain(`},2,{"0":4,"1":6,"paths":{"4":"/${shared}"}});`);
  expect(sources).toContain('},7,{"0":5,"paths":{"5":"/js/player.js"}});');
});

test.each([
  ['android', false],
  ['web', true],
])('for %s with source maps %s the files stay as they are', async (platform, hasMaps) =>
  expect(await arrange(platform, hasMaps)).toEqual(bundled),
);
