const { dirname, join } = require('node:path');

const NOTHING = false;

/**
 * What bundles get instead of an import, to leave out what the app never runs. A rule can be limited to
 * `platforms` and to files whose path matches `importer`.
 */
const RULES = [
  // The renderer for React Native's former architecture, which new versions don't run any more. Both renderers
  // have the functions that others still ask it for, such as `findNodeHandle`.
  {
    name: /Renderer\/shims\/ReactNative$/,
    instead: 'react-native/Libraries/Renderer/shims/ReactFabric',
  },
  // Phones would take this part from a second copy of the library, which doesn't know the app's cache.
  {
    name: /^swr\/infinite$/,
    instead: join(dirname(require.resolve('swr')), '..', 'infinite', 'index.mjs'),
  },
  // Without the functions that read drawings from texts and addresses.
  { name: /^react-native-svg$/, instead: 'react-native-svg/src/elements' },
  // Only its parser is used, and nothing that writes HTML.
  {
    name: /^htmlparser2$/,
    instead: join(dirname(require.resolve('htmlparser2')), '..', 'esm', 'Parser.js'),
  },
  // Animations and hooks that no screen has, and tools. ESLint refuses to import them.
  {
    importer: /react-native-reanimated/,
    name: /\/(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)(\.web)?$/,
    instead: NOTHING,
  },
  {
    importer: /react-native-reanimated/,
    name: /\/(PerformanceMonitor|defaultTransitions|jestUtils|screenTransition|SharedTransition)$/,
    instead: NOTHING,
  },
  {
    importer: /react-native-reanimated/,
    name: /\/(clamp|decay|useAnimatedKeyboard|useAnimatedSensor|useFrameCallback)$/,
    instead: NOTHING,
  },
  // The navigators' own headers, as every screen has one of ours.
  {
    importer: /@react-navigation/,
    name: /\/Header(StyleInterpolators)?\.js$/,
    instead: NOTHING,
  },
  // The navigators need little of this library, which knows every colour space.
  {
    importer: /@react-navigation/,
    name: /^color$/,
    instead: require.resolve('./replacements/color'),
  },
  {
    importer: /@react-navigation/,
    name: /\/StaticNavigation\.js$/,
    instead: require.resolve('./replacements/staticNavigation'),
  },
  // Everything that is animated would bring the lists of React Native.
  { importer: /react-native-reanimated/, name: /component\/FlatList$/, instead: NOTHING },
  // What animates style sheets in browsers, and what does on phones.
  {
    platforms: ['android', 'ios'],
    importer: /react-native-reanimated.*AnimatedComponent/,
    name: /layoutReanimation\/web(\/domUtils)?$/,
    instead: NOTHING,
  },
  {
    platforms: ['web'],
    importer: /react-native-reanimated.*AnimatedComponent/,
    name: /^\.\.\/native$/,
    instead: NOTHING,
  },
  {
    importer: /react-native-gesture-handler.*index/,
    name: /components\/(DrawerLayout|Pressable|Swipeable)$/,
    instead: NOTHING,
  },
  // Previews in a format that our pictures don't have. Theirs are blurhashes.
  { importer: /expo-image/, name: /\/thumbhash$/, instead: NOTHING },
  // How it worked in browsers before.
  { importer: /react-native-gesture-handler/, name: /\/web_hammer\//, instead: NOTHING },
  // Its feature toggles. We have our own.
  {
    importer: /@datadog.mobile-react-native/,
    name: /^\.\/flags\//,
    instead: NOTHING,
  },
  // Every animation would bring these lists, but only lists of `react-native-reanimated` are animated.
  {
    platforms: ['web'],
    importer: /react-native-web/,
    name: /\/Animated(FlatList|SectionList)$/,
    instead: NOTHING,
  },
  // What only tests and the transitions of screens need. Browsers have no transitions.
  {
    platforms: ['web'],
    importer: /react-native-web/,
    name: /\/(AnimatedMock|DecayAnimation|SpringAnimation)$/,
    instead: NOTHING,
  },
  // They need little of an index that would pull in everything else.
  {
    platforms: ['web'],
    importer: /react-native-gesture-handler.*reanimatedWrapper/,
    name: /^react-native-reanimated$/,
    instead: require.resolve('./replacements/reanimatedForGestures'),
  },
  {
    platforms: ['web'],
    name: /^react-native-screens$/,
    instead: require.resolve('./replacements/screens'),
  },
  {
    platforms: ['web'],
    importer: /@react-navigation.stack.*useKeyboardManager/,
    name: /\/TextInput$/,
    instead: require.resolve('./replacements/textInput'),
  },
  {
    platforms: ['web'],
    importer: /@react-navigation.stack.*InteractionManager/,
    name: /^react-native(-web.dist.index)?$/,
    instead: require.resolve('./replacements/interactionManager'),
  },
];

/** The name to import instead, `false` for an empty module, or undefined if the import stays as it is. */
exports.findReplacement = request =>
  RULES.find(
    ({ name, importer, platforms }) =>
      name.test(request.name) &&
      (!importer || importer.test(request.importer)) &&
      (!platforms || platforms.includes(request.platform)),
  )?.instead;
