/** Where a module ends in a script: with its id and the ids of those that it needs. */
const MODULE_END = /\},(\d+),([[{].*[\]}])\);?$/gm;
const MODULE_START = /^(?=__d\()/m;

const isEager = ({ metadata }) => !metadata.isAsync;

const idsIn = source => [...source.matchAll(MODULE_END)].map(([, id]) => id);

/** What modules need as the bundler writes it: a list, or with `paths` to what isn't loaded a record. */
const neededBy = text => {
  const { paths = {}, ...needed } = JSON.parse(text);
  return { paths, needed };
};

/**
 * The bundler puts what several lazily loaded parts share into a file of its own, and has the page load that at once.
 * Here the file and these parts become one, which comes with the first of them.
 */
function joinLaterParts(scripts) {
  const shared = scripts.find(({ filename }) => filename.includes('/__common-'));
  if (!shared) return scripts;

  const sharedIds = new Set(idsIn(shared.source));
  const needsShared = ({ source }) =>
    [...source.matchAll(MODULE_END)].some(([, , text]) =>
      Object.values(neededBy(text).needed).some(id => sharedIds.has(String(id))),
    );
  const later = [shared, ...scripts.filter(part => !isEager(part) && needsShared(part))];
  const laterIds = new Set(later.flatMap(({ source }) => idsIn(source)));

  // Whoever needs one of its modules from outside loads the whole file.
  const relink = source =>
    source.replace(MODULE_END, (end, id, text) => {
      const { paths, needed } = neededBy(text);
      const ids = Object.values(needed).filter(other => laterIds.has(String(other)));
      if (!ids.length) return end;
      const joinedPaths = ids.map(other => [other, `/${shared.filename}`]);
      const map = { ...needed, paths: { ...paths, ...Object.fromEntries(joinedPaths) } };
      return `},${id},${JSON.stringify(map)});`;
    });
  const others = scripts
    .filter(script => !later.includes(script))
    .map(script => ({
      ...script,
      source: relink(script.source),
      metadata: {
        ...script.metadata,
        requires: script.metadata.requires.filter(name => name !== shared.filename),
      },
    }));
  const joined = {
    ...shared,
    source: later.map(({ source }) => source).join('\n'),
    metadata: { ...shared.metadata, isAsync: true },
  };
  return [...others, joined];
}

/** Browsers read several scripts side by side, and would be late with a single large one. */
function halveLargest(scripts) {
  const [largest] = scripts.filter(isEager).sort((a, b) => b.source.length - a.source.length);
  const modules = largest.source.split(MODULE_START);
  let length = 0;
  const isFirst = module => (length += module.length) < largest.source.length / 2;
  const middle = modules.findIndex(module => !isFirst(module));

  const first = {
    ...largest,
    filename: largest.filename.replace('.js', '-first.js'),
    source: modules.slice(0, middle).join(''),
  };
  const second = {
    ...largest,
    source: modules.slice(middle).join(''),
    metadata: { ...largest.metadata, requires: [...largest.metadata.requires, first.filename] },
  };
  return [...scripts.filter(script => script !== largest), first, second];
}

/** Has browsers load what the first screen needs, quickly, and everything else after it. */
exports.arrangeScripts = config => {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (...input) => {
    const output = await serialize(...input);
    const [, , graph, options] = input;
    // Source maps describe the files as the bundler made them.
    const isForBrowsers = graph.transformOptions.platform === 'web' && output.artifacts;
    if (!isForBrowsers || options.serializerOptions.includeSourceMaps) return output;
    const scripts = output.artifacts.filter(({ type }) => type === 'js');
    const others = output.artifacts.filter(({ type }) => type !== 'js');
    return { ...output, artifacts: [...others, ...halveLargest(joinLaterParts(scripts))] };
  };
  return config;
};
