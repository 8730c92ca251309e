const { dirname, join } = require('node:path');

const NOTHING = require.resolve('./replacements/leftOut');

const FOR_BROWSERS = [
  // The end of a list is noticed too late.
  {
    importer: /react-native-web.*FlatList/,
    name: /\/VirtualizedList$/,
    instead: require.resolve('./replacements/virtualizedList'),
  },

  // Browsers would load the other parts before the first screen without ever using them. Each of these rules saves
  // everybody at least 3 kB (compressed) of waiting.

  // The navigators' own headers, as every screen has one of ours.
  { importer: /@react-navigation/, name: /\/Header(StyleInterpolators)?\.js$/, instead: NOTHING },
  // The navigators need little of this library, which knows every colour space.
  {
    importer: /@react-navigation/,
    name: /^color$/,
    instead: require.resolve('./replacements/color'),
  },
  // The stack navigator needs one thing of an index that brings everything else.
  {
    importer: /@react-navigation.stack.*InteractionManager/,
    name: /^react-native(-web.dist.index)?$/,
    instead: require.resolve('./replacements/interactionManager'),
  },
  { name: /^react-native-screens$/, instead: require.resolve('./replacements/screens') },
  // Every animation would bring these lists, but only lists of `react-native-reanimated` are animated.
  {
    importer: /react-native-web/,
    name: /\/Animated(FlatList|SectionList)$/,
    instead: NOTHING,
  },
];

/** Phones would take this part from a second copy of the library, which doesn't know the app's cache. */
const SWR_INFINITE = join(dirname(require.resolve('swr')), '..', 'infinite', 'index.mjs');

/** Keeps React on phones from rendering without end. */
const FREEZE = require.resolve('./replacements/freeze');

const used = new Set();

/** The name to import instead, or undefined if the import stays as it is. */
exports.findReplacement = ({ name, importer, platform }) => {
  if (name === 'swr/infinite') return SWR_INFINITE;
  if (name === 'react-freeze') return FREEZE;
  if (platform !== 'web') return undefined;
  const found = FOR_BROWSERS.find(
    rule => rule.name.test(name) && (!rule.importer || rule.importer.test(importer)),
  );
  used.add(found);
  return found?.instead;
};

/** After the update of a library that has moved its files, a rule may match nothing any more. */
exports.checkRules = () => {
  const unused = FOR_BROWSERS.find(rule => !used.has(rule));
  if (unused)
    throw new Error(
      `The rule for ${unused.name} in scripts/bundling/findReplacement.js matches nothing. Has a library moved its files?`,
    );
};
