const { getDefaultConfig } = require('expo/metro-config');

const { arrangeScripts } = require('./scripts/bundling/arrangeScripts');
const { findReplacement } = require('./scripts/bundling/findReplacement');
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
  config.transformer.asyncRequireModulePath = require.resolve('./scripts/bundling/importLater');
}

// The player of animations in browsers.
config.resolver.assetExts.push('wasm');

config.resolver.resolveRequest = (context, name, platform) => {
  const instead = findReplacement({ name, platform, importer: context.originModulePath });
  return context.resolveRequest(context, instead ?? name, platform);
};

module.exports = arrangeScripts(config, {
  early: 'src/app/start/early.ts',
  stages: {
    // The first page of new users.
    welcome: ['src/features/onboarding/OnboardingNavigation.tsx'],
    // The pages after it, the messages about their failures, and what fetches their pictures.
    next: [
      'src/features/accounts/signUp/Signup.tsx',
      'src/features/accounts/signIn/Login.tsx',
      'src/navigation/alerts/BannerView.tsx',
      'src/components/preloadPictures.ts',
    ],
    // What users need as soon as they are signed in.
    app: [
      'src/app/navigators/AppWithDrawer.tsx',
      'src/features/today/TodayTab.tsx',
      'src/navigation/alerts/BannerView.tsx',
    ],
    // What most of them open first, and what appears when Today scrolls.
    daily: [
      'src/features/question/DailyQuestionScreen.tsx',
      'src/features/today/FloatingToolbar.tsx',
    ],
    // What waits for events, and decides what opens by itself.
    background: ['src/features/today/TodayModals.tsx', 'src/app/events/IncomingNavigation.tsx'],
    // What follows an answer. It brings the large libraries for animations and gestures.
    answered: [
      'src/features/question/DailyQuestionBanner.tsx',
      'src/features/question/AnswerDialogs.tsx',
      'src/features/streaks/StreakModal.tsx',
    ],
  },
});
