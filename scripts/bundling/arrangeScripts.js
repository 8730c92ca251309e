const { createHash } = require('node:crypto');

/** Where a module ends in a script: with its id and the ids of those that it needs, some with a path to their file. */
const MODULE_END =
  /\},(\d+),(\[(?:\d+|null|,)*\]|\{(?:"\d+":(?:\d+|null),?)*(?:"paths":\{[^{}]*\})?\})\);?$/gm;
const MODULE_START = /^(?=__d\()/m;

/** Browsers keep a file for as long as its name is in use, so the name has to change with what is in it. */
function withSource(script, name, source) {
  const hash = createHash('md5').update(source).digest('hex');
  return { ...script, source, filename: script.filename.replace(/[^/]+$/, `${name}-${hash}.js`) };
}

/**
 * The bundler makes a file of each part that loads later, and one of what these share, which it has the page load
 * at once. Here they become a single file, which comes with the first of them.
 */
function joinLaterParts(scripts) {
  const isLater = ({ filename, metadata }) => metadata.isAsync || filename.includes('/__common-');
  const parts = scripts.filter(isLater);
  if (!parts.length) return scripts;

  const source = parts.map(part => part.source).join('\n');
  const later = withSource(parts[0], 'later', source);
  const laterIds = new Set([...source.matchAll(MODULE_END)].map(([, id]) => Number(id)));

  // Whoever needs one of its modules from outside loads the whole file.
  const relink = (end, id, text) => {
    const { paths: _, ...needed } = JSON.parse(text);
    const absent = Object.values(needed).filter(other => laterIds.has(other));
    if (!absent.length) return end;
    const paths = Object.fromEntries(absent.map(other => [other, `/${later.filename}`]));
    return `},${id},${JSON.stringify({ ...needed, paths })});`;
  };
  const names = parts.map(({ filename }) => filename);
  const eager = scripts
    .filter(script => !isLater(script))
    .map(({ metadata, ...script }) => ({
      ...script,
      source: script.source.replace(MODULE_END, relink),
      metadata: { ...metadata, requires: metadata.requires.filter(name => !names.includes(name)) },
    }));
  return [...eager, { ...later, metadata: { ...later.metadata, isAsync: true, requires: [] } }];
}

/** Browsers read several scripts side by side, and would be late with a single large one. */
function halveLargest(scripts) {
  const [largest] = scripts
    .filter(({ metadata }) => !metadata.isAsync)
    .sort((a, b) => b.source.length - a.source.length);
  const modules = largest.source.split(MODULE_START);
  let length = 0;
  const middle = modules.findIndex(module => (length += module.length) > largest.source.length / 2);

  const first = withSource(largest, 'first', modules.slice(0, middle).join(''));
  const requires = [...largest.metadata.requires, first.filename];
  const second = withSource(largest, 'second', modules.slice(middle).join(''));
  return [
    ...scripts.filter(script => script !== largest),
    first,
    { ...second, metadata: { ...second.metadata, requires } },
  ];
}

/** Has browsers load what the first screen needs, quickly, and everything else after it. */
exports.arrangeScripts = config => {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (...input) => {
    const output = await serialize(...input);
    const [, , graph, { dev, serializerOptions }] = input;
    const isForBrowsers = graph.transformOptions.platform === 'web' && output.artifacts;
    // Source maps describe the files as the bundler made them.
    if (!isForBrowsers || dev || serializerOptions.includeSourceMaps) return output;
    const scripts = output.artifacts.filter(({ type }) => type === 'js');
    const others = output.artifacts.filter(({ type }) => type !== 'js');
    return { ...output, artifacts: [...others, ...halveLargest(joinLaterParts(scripts))] };
  };
  return config;
};
