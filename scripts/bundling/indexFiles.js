const { parseSync } = require('@babel/core');
const { readdirSync, readFileSync, statSync } = require('node:fs');
const { dirname, join, relative, resolve, sep } = require('node:path');

const ROOT = dirname(require.resolve('../../package.json'));
const ALIASES = [
  ['@/', join(ROOT, 'src') + sep],
  ['@contract/', join(ROOT, 'contract') + sep],
];
/** Libraries whose index files are bypassed too. Node has to find the same files of them as the bundler. */
const LIBRARIES = [
  '@react-navigation/bottom-tabs',
  '@react-navigation/core',
  '@react-navigation/drawer',
  '@react-navigation/elements',
  '@react-navigation/native',
  '@react-navigation/routers',
  '@react-navigation/stack',
  'react-native-drawer-layout',
  'react-native-reanimated',
];
/** These statements of Reanimated prepare native code, which browsers don't have. */
const ONLY_FOR_PHONES = [
  'import "./publicGlobals.js";',
  'import "./animationsManager.js";',
  'initializeReanimatedModule(ReanimatedModule);',
];

const isFromLibrary = path => path.includes(`${sep}node_modules${sep}`);

/** Whether a file is ours or belongs to one of the libraries. */
exports.isIncluded = path =>
  !isFromLibrary(path) ||
  LIBRARIES.some(name => path.includes(join(sep, 'node_modules', name, sep)));

/** The file or folder that an import refers to, without its extension; undefined for all other libraries. */
function toPath(source, folder) {
  // Libraries import a folder by the name of its index file.
  if (source.startsWith('.')) return resolve(folder, source.replace(/\/index\.js$/, ''));
  if (LIBRARIES.includes(source)) return dirname(require.resolve(source, { paths: [folder] }));
  const [prefix, target] = ALIASES.find(([alias]) => source.startsWith(alias)) ?? [];
  return prefix && target + source.slice(prefix.length);
}

const EFFECTS = ['ExpressionStatement', 'IfStatement', 'ForOfStatement', 'BlockStatement'];
const hasEffect = ({ type, specifiers }) =>
  EFFECTS.includes(type) || (type === 'ImportDeclaration' && !specifiers.length);

/** Whether nothing is lost without an index file: its side effects would never run. Ours may have none. */
function canBypass(statements, text, path) {
  const codeOf = ({ start, end }) => text.slice(start, end);
  const effect = statements.find(
    statement => hasEffect(statement) && !ONLY_FOR_PHONES.includes(codeOf(statement)),
  );
  if (!effect || isFromLibrary(path)) return !effect;
  throw new Error(
    `${relative(ROOT, path)}:${effect.loc.start.line}: an index.ts only passes names on; "${codeOf(effect)}" ` +
      `would never run in builds for browsers. Export a function that src/app calls.`,
  );
}

/** The name that a part of an import statement has in the other file; `*` stands for everything in it. */
const nameIn = ({ type, imported }) =>
  type === 'ImportDefaultSpecifier' ? 'default' : (imported?.name ?? '*');

/** The names that an index file passes on, each with the original file and the name there. */
function readIndex(path) {
  const text = readFileSync(path, 'utf8');
  const { program } = parseSync(text, {
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript'] },
  });
  if (!canBypass(program.body, text, path)) return new Map();

  const imported = new Map();
  const names = new Map();
  for (const { type, source, specifiers, declaration } of program.body) {
    const from = source && toPath(source.value, dirname(path));
    if (type === 'ImportDeclaration')
      for (const specifier of specifiers)
        imported.set(specifier.local.name, { path: from, name: nameIn(specifier) });
    if (type === 'ExportAllDeclaration' && from)
      for (const [name, origin] of indexOf(from)) if (!names.has(name)) names.set(name, origin);
    if (type === 'ExportNamedDeclaration')
      for (const { local, exported } of specifiers)
        names.set(
          exported.name,
          // `export * as name` has no local name.
          source ? { path: from, name: local?.name ?? '*' } : imported.get(local.name),
        );
    if (type === 'ExportDefaultDeclaration') names.set('default', imported.get(declaration.name));
  }
  // The others are defined in the index file itself, or come from a library that isn't in the list.
  return new Map([...names].filter(([, origin]) => origin?.path));
}

const indexes = new Map();

function indexOf(folder) {
  if (!indexes.has(folder)) {
    const isFolder = statSync(folder, { throwIfNoEntry: false })?.isDirectory();
    const files = isFolder
      ? readdirSync(folder).filter(name => /^index\.(\w+\.)?[jt]s$/.test(name))
      : [];
    // If there are several, each platform has its own.
    indexes.set(folder, files.length === 1 ? readIndex(join(folder, files[0])) : new Map());
  }
  return indexes.get(folder);
}

/** Finds the file that defines an imported name, through any number of index files. */
function find(path, name) {
  const origin = indexOf(path).get(name);
  return origin ? find(origin.path, origin.name) : { path, name };
}

/** The file that defines what a part of an import statement imports; undefined without an index in between. */
exports.findOrigin = (source, specifier, folder) => {
  const path = toPath(source, folder);
  const name = nameIn(specifier);
  return path && indexOf(path).has(name) ? find(path, name) : undefined;
};

/** All files that affect what `findOrigin` returns. Those of libraries change with their versions. */
exports.listSources = () => [
  require.resolve('./indexFiles'),
  join(ROOT, 'package-lock.json'),
  ...ALIASES.flatMap(([, folder]) =>
    readdirSync(folder, { recursive: true })
      .filter(path => path.endsWith('index.ts'))
      .sort()
      .map(path => join(folder, path)),
  ),
];
