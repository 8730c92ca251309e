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
 * while the browser still parses the other scripts. The stages are dynamically imported modules: new users begin
 * with `welcome` and `next`, signed-in users with `app`, `daily` and all others, in their order.
 *
 * - `early` has all that these need, `start` what everybody's first screen needs besides;
 * - each stage has a script with what it adds to those before it. Signed-in users skip the scripts of `welcome` and
 *   `next`, so what they need of these is in `start`, `next-app` and `next-daily`;
 * - each feature has a script of its own, and so has what several features need, if it is worth a request;
 * - `shared` has the rest.
 *
 * Returns the modules of each script by its name and, for each dynamically imported module, the scripts that
 * have to run before it, in order.
 */
exports.planScripts = (modules, entry, { early, stages }) => {
  const { welcome, next, ...signedIn } = stages;
  const scripts = new Map();
  const known = new Set();
  function add(name, paths) {
    scripts.set(name, new Set(paths));
    scripts.get(name).forEach(path => known.add(path));
  }
  const forToday = reach([entry, ...signedIn.app], modules);
  const forSignedIn = reach([entry, ...Object.values(signedIn).flat()], modules);
  const findCommon = (starts, others) =>
    [...reach(starts, modules, known)].filter(path => others.has(path));

  add('early', reach([...early, ...early.flatMap(path => modules.get(path).later)], modules));
  add('start', findCommon([entry, ...welcome], forSignedIn));
  const drawn = new Set(known);
  add('welcome', reach(welcome, modules, known));
  add('next-app', findCommon(next, forToday));
  add('next-daily', findCommon(next, forSignedIn));
  add('next', reach(next, modules, known));
  for (const [name, paths] of Object.entries(signedIn)) add(name, reach(paths, modules, known));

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
  const rest = new Set([
    ...small,
    ...reach(
      small.filter(path => later.has(path)),
      modules,
      known,
    ),
  ]);
  scripts.set('shared', rest);
  // Code that more features share comes first, since it never needs code that fewer share.
  const byUsers = groups.sort(([, [a]], [, [b]]) => users.get(b).length - users.get(a).length);
  for (const [name, paths] of byUsers) {
    const own = paths.filter(path => !rest.has(path));
    if (own.length) scripts.set(name, new Set(own));
  }

  const scriptOf = new Map();
  for (const [name, paths] of scripts) for (const path of paths) scriptOf.set(path, name);
  const scriptsOf = paths => new Set([...paths].map(path => scriptOf.get(path)));
  const inOrder = names => [...scripts.keys()].filter(name => names.has(name));
  const loads = new Map();
  for (const path of later) {
    const needed = known.has(path) ? reach([path], modules, drawn) : needs.get(partOf(path));
    loads.set(path, inOrder(scriptsOf(needed)));
  }
  return { scripts, loads };
};
