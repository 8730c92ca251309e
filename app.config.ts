import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Twained',
  slug: 'twained',
  scheme: 'twained',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'app.twained', supportsTablet: false },
  android: { package: 'app.twained' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This tells us how couples find their way to Twained.' },
    ],
  ],
};

export default config;
