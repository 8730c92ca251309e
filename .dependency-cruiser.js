/** The layers, lowest first: a folder may import from those before it, never from those after it. */
const LAYERS = [
  'lib',
  'services',
  'core',
  'components',
  'navigation',
  'content',
  'features',
  'app',
];

/** The folders of `src/content`, lowest first, by the same rule. */
const CONTENT = [
  'rules',
  'items',
  'bookmarks',
  'summary',
  'specialDates',
  'streaks',
  'meter',
  'nudges',
  'questions',
  'unsentPicks',
  'quizzes',
  'games',
  'packs',
  'exercises',
  'today',
  'explore',
  'challenges',
  'recommendations',
  'conversations',
  'preload',
];

/** The folders of `src/features`, lowest first, by the same rule. */
const FEATURES = [
  'shared',
  'screenLock',
  'accounts',
  'pairing',
  'chat',
  'nudges',
  'conversations',
  'question',
  'quizzes',
  'games',
  'exercises',
  'explore',
  'packs',
  'favourites',
  'challenges',
  'recommendations',
  'specialDates',
  'onboarding',
  'meter',
  'streaks',
  'today',
  'discuss',
  'us',
  'settings',
  'debug',
];

/** Each is a folder, or a single file while that is enough. */
const placeOf = (base, names) => `^${base}/(${names.join('|')})[/.]`;

const upwards = (base, names) =>
  names.slice(0, -1).map((name, index) => ({
    name: `${name} imports only from below`,
    severity: 'error',
    from: { path: placeOf(base, [name]) },
    to: { path: placeOf(base, names.slice(index + 1)) },
  }));

/** Tests of several folders lie beside them. */
const allListed = (base, names) => ({
  name: `list every folder of ${base} in .dependency-cruiser.js`,
  severity: 'error',
  from: { path: `^${base}/`, pathNot: [placeOf(base, names), `^${base}/\\w+\\.test\\.tsx?$`] },
  to: {},
});

module.exports = {
  forbidden: [
    ...upwards('src', LAYERS),
    ...upwards('src/content', CONTENT),
    ...upwards('src/features', FEATURES),
    allListed('src/content', CONTENT),
    allListed('src/features', FEATURES),
    { name: 'no cycles', severity: 'error', from: {}, to: { circular: true } },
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
