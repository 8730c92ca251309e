const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { dirname, relative, sep } = require('node:path');

const { findOrigin, isIncluded, listSources } = require('./indexFiles');

const toSource = (path, folder) => {
  const source = relative(folder, path).split(sep).join('/');
  return source.startsWith('.') ? source : `./${source}`;
};

/**
 * Babel plugin for browsers that replaces imports from an index file by imports from the file that defines the name. So
 * a script that needs one thing of a folder or library doesn't get all of it.
 */
module.exports = ({ types }) => {
  /** Imports one thing from the file that defines it. */
  function importFrom(origin, { local, importKind }, folder) {
    const specifier =
      origin.name === '*'
        ? types.importNamespaceSpecifier(local)
        : { ...types.importSpecifier(local, types.identifier(origin.name)), importKind };
    return types.importDeclaration([specifier], types.stringLiteral(toSource(origin.path, folder)));
  }

  function importDirectly(statement, folder) {
    const { source, specifiers, importKind } = statement.node;
    if (importKind === 'type') return;
    const found = specifiers.map(part => [part, findOrigin(source.value, part, folder)]);
    const direct = found
      .filter(([, origin]) => origin)
      .map(([specifier, origin]) => importFrom(origin, specifier, folder));
    if (!direct.length) return;
    const others = found.filter(([, origin]) => !origin).map(([specifier]) => specifier);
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
    if (!isLater) return;
    const imported = choose.body.property;
    const origin = findOrigin(request.arguments[0].value, { imported }, folder);
    if (!origin) return;
    request.arguments = [types.stringLiteral(toSource(origin.path, folder))];
    choose.body.property = types.identifier(origin.name);
  }

  return {
    name: 'import-directly',
    visitor: {
      Program(program, { filename }) {
        if (!isIncluded(filename)) return;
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

/** Part of Babel's cache key, as these files affect the output for every other file. */
module.exports.version = () => {
  const hash = createHash('sha256');
  for (const path of [require.resolve('./importDirectly'), ...listSources()])
    hash.update(relative(process.cwd(), path)).update(readFileSync(path));
  return hash.digest('hex');
};
