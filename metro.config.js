const { getDefaultConfig } = require('expo/metro-config');
const { dirname, join } = require('node:path');

const { arrangeScripts } = require('./scripts/bundling/arrangeScripts');
const importDirectly = require('./scripts/bundling/importDirectly');

const config = getDefaultConfig(__dirname);

// Modules load when first used, so that a screen nobody opened costs nothing at start-up.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

if (process.env.NODE_ENV === 'production') {
  // Builds for users contain their settings, so scripts with other settings in the cache can't be used again.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = JSON.stringify([importDirectly.version(), settings.sort()]);
}

/** Packages that would come twice, or with much that nobody calls. */
const FILES = {
  // The toolkit both imports and requires it.
  immer: join(dirname(require.resolve('immer')), '..', 'immer.mjs'),
  // Only its parser is used, and nothing that writes HTML.
  htmlparser2: join(dirname(require.resolve('htmlparser2')), '..', 'esm', 'Parser.js'),
};
const INTERACTIONS = require.resolve('./scripts/bundling/interactionManager');
const isStackForBrowsers = (origin, platform) =>
  platform === 'web' && /@react-navigation.stack.*InteractionManager/.test(origin);

config.resolver.resolveRequest = (context, name, platform) => {
  const filePath =
    /^react-native(-web.dist.index)?$/.test(name) &&
    isStackForBrowsers(context.originModulePath, platform)
      ? INTERACTIONS
      : FILES[name];
  return filePath
    ? { type: 'sourceFile', filePath }
    : context.resolveRequest(context, name, platform);
};

/** The pages after the welcome. */
const SIGN_IN = [
  'src/features/accounts/signUp/Signup.tsx',
  'src/features/accounts/signIn/Login.tsx',
];

/** What users need as soon as they are signed in. */
const SIGNED_IN = [
  'src/app/navigators/AppWithDrawer.tsx',
  'src/app/splash/SplashOverlay.tsx',
  'src/features/today/TodayTab.tsx',
];

module.exports = arrangeScripts(config, {
  early: 'src/app/start/early.ts',
  next: SIGN_IN,
  first: SIGNED_IN,
});
