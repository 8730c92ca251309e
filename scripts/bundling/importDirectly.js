const { parseSync } = require('@babel/core');
const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { dirname, join, relative, resolve, sep } = require('node:path');

const ROOT = dirname(require.resolve('../../package.json'));
const ALIASES = [
  ['@/', join(ROOT, 'src') + sep],
  ['@contract/', join(ROOT, 'contract') + sep],
];
const NAMED = /^export (?:type )?\{([^}]*)\} from '([^']+)';$/gm;
const EVERYTHING = /^export \* from '([^']+)';$/gm;

/** The file that an import of our own code refers to, without its extension; undefined for packages. */
function toPath(source, folder) {
  if (source.startsWith('.')) return resolve(folder, source);
  const [prefix, target] = ALIASES.find(([alias]) => source.startsWith(alias)) ?? [];
  return prefix && target + source.slice(prefix.length);
}

const EFFECTS = ['ExpressionStatement', 'IfStatement', 'ForOfStatement', 'BlockStatement'];
const hasEffect = ({ type, specifiers }) =>
  EFFECTS.includes(type) || (type === 'ImportDeclaration' && !specifiers.length);

/** Builds for users bypass index files, so side effects in them would never run. Refuse them. */
function refuseEffects(text, path) {
  const { program } = parseSync(text, {
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript'] },
  });
  const effect = program.body.find(hasEffect);
  if (!effect) return;
  const place = `${relative(ROOT, path)}:${effect.loc.start.line}`;
  throw new Error(
    `${place}: an index.ts only passes names on; "${text.slice(effect.start, effect.end)}" would never ` +
      `run in builds for users. Export a function that src/app calls.`,
  );
}

/** The re-exports of an index file: for each name the original file and the name there. */
function readIndex(folder) {
  const path = join(folder, 'index.ts');
  const text = readFileSync(path, 'utf8');
  refuseEffects(text, path);
  const names = new Map();
  for (const [, source] of text.matchAll(EVERYTHING)) {
    const path = toPath(source, folder);
    if (path) for (const [name, target] of indexOf(path)) names.set(name, target);
  }
  for (const [, list, source] of text.matchAll(NAMED)) {
    const path = toPath(source, folder);
    for (const item of path ? list.split(',') : []) {
      const [name, exported = name] = item
        .trim()
        .replace(/^type /, '')
        .split(' as ');
      if (name) names.set(exported, { path, name });
    }
  }
  return names;
}

const indexes = new Map();

function indexOf(folder) {
  if (!indexes.has(folder))
    indexes.set(folder, existsSync(join(folder, 'index.ts')) ? readIndex(folder) : new Map());
  return indexes.get(folder);
}

/** Finds the file that defines an imported name, through any number of index files. */
function find(path, name) {
  const found = indexOf(path).get(name);
  return found ? find(found.path, found.name) : { path, name };
}

const toSource = (path, folder) => {
  const source = relative(folder, path).split(sep).join('/');
  return source.startsWith('.') ? source : `./${source}`;
};

/**
 * Babel plugin that replaces imports from an index file by imports from the file that defines the name. So a
 * bundle that needs one thing of a folder doesn't get the whole folder.
 */
module.exports = ({ types }) => {
  function importDirectly(statement, folder) {
    const { source, specifiers, importKind } = statement.node;
    const path = toPath(source.value, folder);
    if (!path || importKind === 'type') return;

    const isPassedOn = specifier =>
      types.isImportSpecifier(specifier) && indexOf(path).has(specifier.imported.name);
    const direct = specifiers.filter(isPassedOn).map(specifier => {
      const target = find(path, specifier.imported.name);
      const imported = types.importSpecifier(specifier.local, types.identifier(target.name));
      imported.importKind = specifier.importKind;
      const from = types.stringLiteral(toSource(target.path, folder));
      return types.importDeclaration([imported], from);
    });
    if (!direct.length) return;
    const others = specifiers.filter(specifier => !isPassedOn(specifier));
    if (others.length) direct.unshift(types.importDeclaration(others, source));
    statement.replaceWithMultiple(direct);
  }

  /**
   * The same for `import('@/features/meter').then(feature => feature.Meter)`, by
   * which the app loads code lazily.
   */
  function importLaterDirectly(call, folder) {
    const {
      callee,
      arguments: [choose],
    } = call.node;
    const request = callee.object;
    const isLater =
      types.isMemberExpression(callee) &&
      types.isIdentifier(callee.property, { name: 'then' }) &&
      types.isCallExpression(request) &&
      types.isImport(request.callee) &&
      types.isArrowFunctionExpression(choose) &&
      types.isMemberExpression(choose.body) &&
      types.isIdentifier(choose.body.object, { name: choose.params[0]?.name });
    const path = isLater && toPath(request.arguments[0].value, folder);
    const name = path && choose.body.property.name;
    if (!path || !indexOf(path).has(name)) return;
    const target = find(path, name);
    request.arguments = [types.stringLiteral(toSource(target.path, folder))];
    choose.body.property = types.identifier(target.name);
  }

  return {
    name: 'import-directly',
    visitor: {
      Program(program, { filename }) {
        if (!filename.startsWith(ROOT) || filename.includes(`${sep}node_modules${sep}`)) return;
        const folder = dirname(filename);
        program
          .get('body')
          .filter(statement => statement.isImportDeclaration())
          .forEach(statement => importDirectly(statement, folder));
        program.traverse({ CallExpression: call => importLaterDirectly(call, folder) });
        program.scope.crawl();
      },
    },
  };
};

/**
 * Part of Babel's cache key. It depends on all index files and on this file, as they
 * affect the output for every other file.
 */
module.exports.version = () => {
  const hash = createHash('sha256').update(readFileSync(require.resolve('./importDirectly')));
  for (const [, folder] of ALIASES)
    for (const path of readdirSync(folder, { recursive: true }).sort())
      if (path.endsWith('index.ts')) hash.update(path).update(readFileSync(join(folder, path)));
  return hash.digest('hex');
};
