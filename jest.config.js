// Tests talk to real servers; the fetch that Expo puts in its place needs a phone.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/{src,contract}/**/*.test.{ts,tsx}'],
      resolver: 'react-native-worklets/jest/resolver.js',
      transform: { '\\.mjs$': 'babel-jest' },
      setupFiles: ['<rootDir>/jest/setup.ts'],
      setupFilesAfterEnv: ['<rootDir>/jest/releaseTimers.ts'],
      transformIgnorePatterns: [
        'node_modules/(?!((jest-)?react-native[^/]*|@react-native(-community)?/.*|expo[^/]*|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|lottie-react-native|react-redux|@reduxjs/.*|immer|firebase|@firebase/.*|swr|date-fns|stream-chat|standard-navigation)/)',
      ],
    },
    {
      displayName: 'local',
      testEnvironment: 'node',
      moduleNameMapper: { '^@contract/(.*)$': '<rootDir>/contract/$1' },
      setupFilesAfterEnv: ['<rootDir>/jest/releaseTimers.ts'],
      testMatch: ['<rootDir>/{server,scripts}/**/*.test.ts'],
    },
  ],
};
