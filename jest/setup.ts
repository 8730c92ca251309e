import 'react-native-gesture-handler/jestSetup';

jest.mock('@react-native-community/netinfo', () => jest.requireActual('./network').netInfo);
jest.mock('@/services/storage/openStore', () => jest.requireActual('./device'));
jest.mock('expo-splash-screen');

// Each worker may start a REST service of its own, so each needs its own port. The accounts are shared.
const port = 10_000 + (process.pid % 20_000);
process.env.EXPO_PUBLIC_GCP_API = `http://127.0.0.1:${port}/v1`;
process.env.EXPO_PUBLIC_FIREBASE_EMULATOR_URL = process.env.SHARED_ACCOUNTS_URL;
process.env.EXPO_PUBLIC_FIREBASE_API_KEY = 'local';
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Expo's own stand-in returns undefined, so all new records would have the same id.
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: () => jest.requireActual('node:crypto').randomUUID(),
}));

// Portals need a phone or a browser. In tests a dialog is rendered where it is declared.
jest.mock('@/components/portal/Portal', () => ({
  ...jest.requireActual('@/components/portal/Portal'),
  PortalHost: ({ children }: { children?: unknown }) => children,
}));

// Pages and dialogs ignore presses until they have slid in. Tests don't wait for that.
jest.mock('@/components/pressing/useHasArrived', () => ({
  useHasArrived: (isVisible: boolean) => isVisible,
}));

// There is no device to ask.
jest.mock('@/services/deviceLinks', () => ({ onDeviceLink: jest.fn() }));
jest.mock('@/services/federatedSignIn/google', () =>
  jest.requireActual('@/services/federatedSignIn/google.web'),
);
