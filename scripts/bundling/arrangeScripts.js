const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');
const { transformSync } = require('@babel/core');
const { Buffer } = require('node:buffer');
const { join, relative } = require('node:path');

const { checkIcons } = require('./checkIcons');
const { checkRules } = require('./findReplacement');
const { loadScripts } = require('./loadScripts');
const { planScripts } = require('./planScripts');

const isScript = ({ type }) => type === 'js' || type === 'map';

/** Converts the bundler's module graph to the input of `planScripts`. */
function describe(graph) {
  const modules = new Map();
  for (const [path, { output, dependencies }] of graph.dependencies) {
    // Those that are optional may be missing.
    const found = [...dependencies.values()].filter(({ absolutePath }) => absolutePath);
    const targets = isWanted =>
      found
        .filter(({ data }) => isWanted(data.data.asyncType))
        .map(({ absolutePath }) => absolutePath);
    const [needs, later] = [targets(type => !type), targets(type => type === 'async')];
    if (needs.length + later.length !== found.length)
      throw new Error(`${path} imports something in a way that scripts/bundling doesn't know`);
    modules.set(path, { needs, later, size: output[0].data.code.length });
  }
  return modules;
}

/** The scripts that users wait for, besides those in the page. */
const AWAITED = ['welcome', 'next-app', 'next-daily', 'next', 'app'];

/** The scripts that run before Today is drawn. */
const FOR_TODAY = ['early', 'start', 'next-app', 'app'];

const LARGE_LIBRARY = /node_modules.react-native-(reanimated|gesture-handler)/;

/** Today must not wait for the large libraries. docs/architecture.md says what does without them. */
function checkLibraries(paths, modules) {
  const isLarge = path => LARGE_LIBRARY.test(path);
  const user = paths.find(path => !isLarge(path) && modules.get(path).needs.some(isLarge));
  if (user) throw new Error(`${user} makes Today wait for a large library. Load it with lazyPart`);
}

/** One of the bundler's own chunks, so that the bundler also writes its source map. */
class Script extends Chunk {
  constructor(name, paths, { graph, options, loads }, { isLater = false, isEntry = false } = {}) {
    const modules = new Set([...paths].map(path => graph.dependencies.get(path)));
    super(name, modules, graph, options, isLater, !isEntry, isEntry);
    this.loads = loads;
  }

  /** Scripts refer to each other by names without a hash. So a change in one doesn't rename all others. */
  getComputedPathsForAsyncDependencies() {
    return this.loads;
  }

  nameFile(serializer) {
    const { code } = this.serializeToCodeWithTemplates(serializer, {
      skipWrapping: false,
      sourceMapUrl: undefined,
      computedAsyncModulePaths: this.loads,
      serializerOptions: { ...this.options.serializerOptions, includeSourceMaps: false },
    });
    return this.getFilename(code);
  }
}

/** The address of the animations' engine. The module that stands for the file exports it. */
function findEngine({ dependencies }) {
  const path = [...dependencies.keys()].find(name => name.endsWith('.wasm'));
  return /"(.+\.wasm)"/.exec(dependencies.get(path).output[0].data.code)[1];
}

const codeModule = (path, code) => ({
  path,
  dependencies: new Map(),
  getSource: () => Buffer.from(code),
  output: [{ type: 'js/script/virtual', data: { code, lineCount: 1, map: [] } }],
});

/**
 * Goes into the scripts that users wait for. Browsers that know this comment compile such a script at once,
 * in the background, and not function by function while the first screen is drawn.
 */
const COMPILE_AT_ONCE = codeModule('\0compile-at-once', '//# allFunctionsCalledOnLoad');

async function makeScripts(serializer, { early, stages }, [entry, preModules, graph, options]) {
  const modules = describe(graph);
  const inProject = path => {
    const found = join(options.projectRoot, path);
    if (!modules.has(found))
      throw new Error(`The app has no ${path}, but metro.config.js lists it`);
    return found;
  };
  const setUp = serializer
    .getModulesRunBeforeMainModule(relative(options.projectRoot, entry))
    .filter(path => modules.has(path));
  const { scripts, loads } = planScripts(modules, entry, {
    early: [inProject(early), ...setUp],
    stages: Object.fromEntries(
      Object.entries(stages).map(([name, paths]) => [name, paths.map(inProject)]),
    ),
  });
  const codeOf = path => graph.dependencies.get(path).output[0].data.code;
  const forToday = FOR_TODAY.flatMap(name => [...scripts.get(name)]);
  checkLibraries(forToday, modules);
  checkIcons(new Map(forToday.map(path => [path, codeOf(path)])));

  const paths = Object.fromEntries(
    [...loads].map(([path, names]) => [path, names.join(' ') || undefined]),
  );
  const context = { graph, options, loads: paths };

  const soon = new Script(inProject(early), scripts.get('early'), context, { isEntry: true });
  const main = new Script(entry, scripts.get('start'), context, { isEntry: true });
  const later = [...scripts]
    .slice(2)
    .map(([name, paths]) => [name, new Script(`/${name}.js`, paths, context, { isLater: true })]);
  const awaited = [
    soon,
    main,
    ...later.filter(([name]) => AWAITED.includes(name)).map(([, script]) => script),
  ];
  awaited.forEach(script => script.preModules.add(COMPILE_AT_ONCE));
  const files = new Map(
    [soon, main, ...later.map(([, script]) => script)].map(script => [
      script,
      script.nameFile(serializer),
    ]),
  );

  const table = Object.fromEntries(later.map(([name, script]) => [name, `/${files.get(script)}`]));
  const { code } = transformSync(
    `(${loadScripts})(${JSON.stringify(table)}, ${JSON.stringify(findEngine(graph))})`,
    {
      babelrc: false,
      configFile: false,
      comments: false,
      minified: true,
    },
  );
  const runtime = new Script('/runtime.js', [], context);
  [...preModules, codeModule('\0load-scripts', code)].forEach(module =>
    runtime.preModules.add(module),
  );
  files.set(runtime, runtime.nameFile(serializer));
  // The page loads them in this order, as each needs those before it.
  soon.requiredChunks.add(runtime);
  main.requiredChunks.add(soon);

  const { includeSourceMaps = false } = options.serializerOptions;
  const made = [...files.keys()].map(script =>
    script.serializeToAssetsAsync(serializer, new Map(), files, { includeSourceMaps }),
  );
  return (await Promise.all(made)).flat();
}

const pathsIn = scripts => new Set(scripts.flatMap(({ metadata }) => metadata.modulePaths ?? []));

/**
 * Splits the app into scripts, so that browsers load quickly what the first screen needs, and everything else
 * after it. `early` is the module that runs while they still parse the other scripts; `stages` are explained in
 * `planScripts`.
 */
exports.arrangeScripts = (config, parts) => {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (entry, preModules, graph, options) => {
    const output = await serialize(entry, preModules, graph, options);
    const isForBrowsers = graph.transformOptions.platform === 'web' && output.artifacts;
    if (!isForBrowsers || options.dev) return output;

    checkRules();
    const scripts = await makeScripts(config.serializer, parts, [
      entry,
      preModules,
      graph,
      options,
    ]);
    const [theirs, ours] = [pathsIn(output.artifacts.filter(isScript)), pathsIn(scripts)];
    const lost = [...theirs].filter(path => !ours.has(path));
    if (lost.length) throw new Error(`No script has ${lost.join(', ')}`);
    return {
      ...output,
      artifacts: [...output.artifacts.filter(asset => !isScript(asset)), ...scripts],
    };
  };
  return config;
};
