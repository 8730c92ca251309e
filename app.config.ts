import type { ExpoConfig } from 'expo/config';

const linkBase = process.env.EXPO_PUBLIC_ATTRIBUTION_LINK_BASE;
const googleClientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;

const primaryColor = '#857FF0';
const linkHost = linkBase && new URL(linkBase).host;
const languages = ['en', 'de', 'fr'];
/** For the profile and for the chat. The system has one text for both. */
const photosPermission = 'Choose photos of yourself and of the two of you.';

/** Google comes back to the app under its client id, written backwards. */
const googleSignIn: ExpoConfig['plugins'] = googleClientId
  ? [
      [
        '@react-native-google-signin/google-signin',
        { iosUrlScheme: googleClientId.split('.').reverse().join('.') },
      ],
    ]
  : [];

const config: ExpoConfig = {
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
  },
  android: {
    package: 'app.twained',
    // A backup would contain the session and the chat.
    allowBackup: false,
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
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    'expo-apple-authentication',
    ['expo-localization', { supportsRTL: false, supportedLocales: languages }],
    [
      'expo-splash-screen',
      { backgroundColor: primaryColor, image: './assets/app/splash.png', imageWidth: 200 },
    ],
    [
      'expo-notifications',
      {
        icon: './assets/app/notification.png',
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
    './plugins/forgetOldLinks',
    ...googleSignIn,
  ],
};

export default config;
