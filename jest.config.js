const { readdirSync } = require('node:fs');
const { join } = require('node:path');

// So tests pass or fail alike on all machines. In this zone, they also notice code that takes local time for UTC.
process.env.TZ = 'Europe/Berlin';

// The services that tests talk to run on this machine, so no proxy can reach them.
process.env.no_proxy = 'localhost,127.0.0.1';

// Expo replaces `fetch` by its own, which needs a phone. Tests send real requests without one.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/** Services with a version for phones. Tests use the other one, which Jest would not find by itself. */
const phoneServices = readdirSync(join('src', 'services'))
  .filter(file => file.endsWith('.native.ts'))
  .map(file => file.replace('.native.ts', ''));

/** Node, and the browsers to which flows pass functions, need no code that is compiled to older JavaScript. */
const forNode = {
  testEnvironment: 'node',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@contract/(.*)$': '<rootDir>/contract/$1',
    '^@tests/(.*)$': '<rootDir>/jest/$1',
  },
  transform: {
    '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web', isServer: true } }],
  },
};

module.exports = {
  // A busy machine is no fault of the code.
  testTimeout: 90_000,
  // With a limit, Jest never runs tests in its own process. There, a request after the end of a test would fail the run.
  workerIdleMemoryLimit: '1GB',
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/{src,contract}/**/*.test.{ts,tsx}'],
      resolver: 'react-native-worklets/jest/resolver.js',
      transform: { '\\.mjs$': 'babel-jest' },
      moduleNameMapper: {
        [`^@/services/(${phoneServices.join('|')})$`]: '<rootDir>/src/services/$1.ts',
      },
      globalSetup: '<rootDir>/jest/shareAccounts.ts',
      globalTeardown: '<rootDir>/jest/endAccounts.ts',
      setupFiles: ['<rootDir>/jest/setup.ts'],
      setupFilesAfterEnv: ['<rootDir>/jest/releaseTimers.ts', '<rootDir>/jest/prepareApp.ts'],
      transformIgnorePatterns: [
        'node_modules/(?!((jest-)?react-native[^/]*|@react-native(-community)?/.*|expo[^/]*|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|lottie-react-native|react-redux|firebase|@firebase/.*|swr|date-fns|stream-chat|standard-navigation)/)',
      ],
    },
    {
      displayName: 'local',
      ...forNode,
      setupFilesAfterEnv: ['<rootDir>/jest/releaseTimers.ts'],
      testMatch: ['<rootDir>/{server,scripts}/**/*.test.ts'],
    },
    {
      displayName: 'flows',
      ...forNode,
      globalSetup: '<rootDir>/e2e/setUp.ts',
      globalTeardown: '<rootDir>/e2e/tearDown.ts',
      testMatch: ['<rootDir>/e2e/*.test.ts'],
    },
    {
      displayName: 'phones',
      ...forNode,
      globalSetup: '<rootDir>/e2e/phones/setUp.ts',
      globalTeardown: '<rootDir>/e2e/tearDown.ts',
      testMatch: ['<rootDir>/e2e/phones/*.test.ts'],
    },
  ],
};
