const { basename, dirname } = require('node:path');

/** A smaller script would cost more as an extra request than it saves. */
const SMALLEST = 24 * 1024;

/** All modules that these import, directly or indirectly, without dynamic imports. */
function reach(starts, modules, known = new Set()) {
  const found = new Set();
  const open = [...starts];
  while (open.length) {
    const path = open.pop();
    if (known.has(path) || found.has(path)) continue;
    found.add(path);
    open.push(...modules.get(path).needs);
  }
  return found;
}

/** The part that a module belongs to: its feature, or else its folder. A JSON file is a part of its own. */
function partOf(path) {
  const [, feature] = /\/src\/features\/([^/]+)\//.exec(path) ?? [];
  return feature ?? (path.endsWith('.json') ? basename(path, '.json') : basename(dirname(path)));
}

const groupBy = (items, keyOf) => {
  const groups = new Map();
  for (const item of items) {
    const key = keyOf(item);
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return groups;
};

/**
 * Decides which modules go into which script. `modules` maps each path to the modules that it `needs` (static
 * imports), those that it loads `later` (dynamic imports) and its `size`. `early` are the modules that run
 * while the browser still parses the other scripts; `next` and `first` are those of the dynamically imported
 * ones that users need right after the welcome and as soon as they are signed in.
 *
 * - `early` has all that these need, `start` what the first screen needs besides, `next` and `app` what `next`
 *   and `first` add;
 * - each feature has a script of its own, and so has what several features need, if it is worth a request;
 * - `shared` has the rest.
 *
 * Returns the modules of each script by its name and, for each dynamically imported module, the scripts that
 * have to run before it, in order. These also contain everything that is needed by the modules which it
 * imports dynamically itself: the bundler runs modules that are already there without requesting a script.
 */
exports.planScripts = (modules, entry, { early, next, first }) => {
  const soon = reach([...early, ...early.flatMap(path => modules.get(path).later)], modules);
  const start = reach([entry], modules, soon);
  const drawn = new Set([...soon, ...start]);
  const soonAfter = reach(next, modules, drawn);
  const app = reach(first, modules, new Set([...drawn, ...soonAfter]));
  const known = new Set([...drawn, ...soonAfter, ...app]);

  const later = new Set([...modules.values()].flatMap(module => module.later));
  const parts = groupBy(later, partOf);
  const users = new Map();
  const needs = new Map();
  for (const [part, paths] of parts) {
    needs.set(part, reach(paths, modules, drawn));
    for (const path of needs.get(part))
      if (!known.has(path)) users.set(path, [...(users.get(path) ?? []), part]);
  }

  const sizeOf = paths => paths.reduce((sum, path) => sum + modules.get(path).size, 0);
  const groups = [...groupBy(users.keys(), path => users.get(path).join('-'))];
  const isWorthIt = ([, paths]) => sizeOf(paths) >= SMALLEST || users.get(paths[0]).length === 1;
  const small = groups.filter(group => !isWorthIt(group)).flatMap(([, paths]) => paths);
  const shared = new Set([
    ...small,
    ...reach(
      small.filter(path => later.has(path)),
      modules,
      known,
    ),
  ]);

  const scripts = new Map([
    ['early', soon],
    ['start', start],
    ['next', soonAfter],
    ['app', app],
    ['shared', shared],
  ]);
  // Code that more features share comes first, since it never needs code that fewer share.
  const byUsers = groups.sort(([, [a]], [, [b]]) => users.get(b).length - users.get(a).length);
  for (const [name, paths] of byUsers) {
    const own = paths.filter(path => !shared.has(path));
    if (own.length) scripts.set(name, new Set(own));
  }

  const scriptOf = new Map();
  for (const [name, paths] of scripts) for (const path of paths) scriptOf.set(path, name);
  const order = [...scripts.keys()];
  const requiredBy = part => {
    const names = new Set([...needs.get(part)].map(path => scriptOf.get(path)));
    if (names.has('shared')) names.add('app');
    if (names.has('app')) names.add('next');
    return order.filter(name => names.has(name));
  };
  const required = new Map([...parts.keys()].map(part => [part, requiredBy(part)]));
  const loads = new Map([...later].map(path => [path, required.get(partOf(path))]));
  for (const path of later)
    if (drawn.has(path)) loads.set(path, []);
    else if (soonAfter.has(path)) loads.set(path, ['next']);
    else if (app.has(path)) loads.set(path, ['next', 'app']);
  return { scripts, loads };
};
