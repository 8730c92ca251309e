/** The floors, lowest first: a folder may import from those before it, never from those after it. */
const FLOORS = [
  'lib',
  'services',
  'core',
  'components',
  'navigation',
  'content',
  'features',
  'app',
];

/** The features, lowest first, by the same rule. */
const FEATURES = [
  'shared',
  'screenLock',
  'accounts',
  'pairing',
  'chat',
  'onboarding',
  'settings',
  'debug',
];

const upwards = (base, names) =>
  names.slice(0, -1).map((name, index) => ({
    name: `${name} imports only from below`,
    severity: 'error',
    from: { path: `^${base}/${name}/` },
    to: { path: `^${base}/(${names.slice(index + 1).join('|')})/` },
  }));

module.exports = {
  forbidden: [
    ...upwards('src', FLOORS),
    ...upwards('src/features', FEATURES),
    { name: 'no cycles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'every feature has its place in the order',
      severity: 'error',
      from: { path: '^src/features/', pathNot: `^src/features/(${FEATURES.join('|')})/` },
      to: {},
    },
    {
      name: 'the contract imports nothing',
      severity: 'error',
      from: { path: '^contract/', pathNot: '\\.test\\.ts$' },
      to: { pathNot: '^contract/' },
    },
    {
      name: 'the app never imports its local services or tests',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(server|e2e|scripts|jest)/' },
    },
    { name: 'no unresolved imports', severity: 'error', from: {}, to: { couldNotResolve: true } },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.(png|webp|svg|json|wasm)$' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
    },
  },
};
