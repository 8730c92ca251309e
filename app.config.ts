import type { ExpoConfig } from 'expo/config';

const linkBase = process.env.EXPO_PUBLIC_ATTRIBUTION_LINK_BASE;
const googleClientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;
const oneSignalId = process.env.EXPO_PUBLIC_ONE_SIGNAL_APP_ID;
const adjustToken = process.env.EXPO_PUBLIC_ADJUST_TOKEN;
const updatesUrl = process.env.EXPO_PUBLIC_UPDATES_URL;
const updatesCertificate = process.env.UPDATES_CERTIFICATE;

const primaryColor = '#857FF0';
const linkHost = linkBase && new URL(linkBase).host;
const languages = ['en', 'de', 'fr'];
/** For the profile and for the chat. The system has one text for both. */
const photosPermission = 'Choose photos of yourself and of the two of you.';

const notificationIcon = './assets/app/notification.png';

/** Changes of the native projects for services that have a key in this build. */
const servicePlugins: NonNullable<ExpoConfig['plugins']> = [];
if (googleClientId) {
  // Google returns to the app under its client id, written backwards.
  const iosUrlScheme = googleClientId.split('.').reverse().join('.');
  servicePlugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme }]);
}
if (oneSignalId) {
  servicePlugins.push('./plugins/expoNotificationsFirst', [
    'onesignal-expo-plugin',
    {
      mode: 'development',
      smallIcons: [notificationIcon],
      smallIconAccentColor: primaryColor,
      disableLocation: true,
      // An extension for pictures in pushes, which needs a certificate of its own.
      disableNSE: true,
    },
  ]);
}
if (adjustToken) servicePlugins.push('./plugins/appleAds');

/** New scripts of the app. It only runs those that fit its native code and are signed with this certificate's key. */
const updates: Partial<ExpoConfig> =
  updatesUrl && updatesCertificate
    ? {
        runtimeVersion: { policy: 'fingerprint' },
        updates: {
          url: updatesUrl,
          codeSigningCertificate: updatesCertificate,
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
          // `checkForAppUpdates` asks for them.
          checkAutomatically: 'NEVER',
        },
      }
    : {};

const config: ExpoConfig = {
  ...updates,
  name: 'Twained',
  slug: 'twained',
  scheme: 'twained',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  locales: {
    de: './assets/app/permissions/de.json',
    fr: './assets/app/permissions/fr.json',
  },
  ios: {
    bundleIdentifier: 'app.twained',
    supportsTablet: false,
    usesAppleSignIn: true,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : [],
    // Without its key OneSignal must not replace the listener to notifications.
    infoPlist: { OneSignal_disable_swizzling: !oneSignalId },
  },
  android: {
    package: 'app.twained',
    // A backup would contain the session and the chat.
    allowBackup: false,
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    // Only development builds draw over other apps, and ask for it by themselves.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive-icon.png',
      monochromeImage: './assets/app/adaptive-icon-monochrome.png',
      backgroundColor: primaryColor,
    },
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [{ scheme: 'https', host: linkHost }],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    // Apps that Xcode 27 builds don't start on iOS 27 without this. Expo 58 and later do it by themselves.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    'expo-apple-authentication',
    ['expo-localization', { supportsRTL: false, supportedLocales: languages }],
    [
      'expo-splash-screen',
      { backgroundColor: primaryColor, image: './assets/app/splash.png', imageWidth: 200 },
    ],
    [
      'expo-notifications',
      {
        icon: notificationIcon,
        color: primaryColor,
        defaultChannel: 'twained-remote-notifications',
      },
    ],
    [
      'expo-local-authentication',
      {
        faceIDPermission: 'Unlock Twained with your face once you have turned on the screen lock.',
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission,
        cameraPermission: 'Take photos of yourself and of the two of you.',
        microphonePermission: false,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission,
        // The system's share sheet offers to save a picture, and needs this text.
        savePhotosPermission: 'Save the pictures that you make with Twained.',
        granularPermissions: ['photo'],
        // Otherwise the system would ask for more photos whenever the chat lists them.
        preventAutomaticLimitedAccessAlert: true,
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This tells us how couples find their way to Twained.' },
    ],
    // Whether this app is there decides what the sharing pages offer.
    [
      'react-native-share',
      { ios: ['instagram', 'instagram-stories'], android: ['com.instagram.android'] },
    ],
    // Also without a key, since Android gives all pushes to Braze. It only passes them on if this says so.
    [
      '@braze/expo-plugin',
      {
        enableBrazeIosPush: true,
        iosRequestPushPermissionsAutomatically: false,
        // Otherwise links to the app's own domain open in Safari.
        iosForwardUniversalLinks: true,
        androidHandlePushDeepLinksAutomatically: true,
        androidNotificationSmallIcon: '@drawable/notification_icon',
        androidNotificationAccentColor: '@color/notification_icon_color',
        androidFirebaseMessagingFallbackServiceEnabled: true,
        androidFirebaseMessagingFallbackServiceClasspath:
          'expo.modules.notifications.service.ExpoFirebaseMessagingService',
      },
    ],
    './plugins/currentLink',
    './plugins/noPreview',
    ...servicePlugins,
  ],
};

export default config;
