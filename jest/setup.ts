import 'react-native-gesture-handler/jestSetup';

jest.mock('@react-native-community/netinfo', () => jest.requireActual('./network').netInfo);
jest.mock('@/services/storage/openStore', () => jest.requireActual('./device'));

// Each worker has a REST service of its own, should its tests start one; the accounts are shared.
const port = 10_000 + (process.pid % 20_000);
process.env.EXPO_PUBLIC_GCP_API = `http://127.0.0.1:${port}/v1`;
process.env.EXPO_PUBLIC_FIREBASE_EMULATOR_URL = process.env.SHARED_ACCOUNTS_URL;
process.env.EXPO_PUBLIC_FIREBASE_API_KEY = 'local';
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Only phones and browsers can move a dialog out of the screen that holds it: tests find it in its place.
jest.mock('@/components/portal/Portal', () => ({
  ...jest.requireActual('@/components/portal/Portal'),
  PortalHost: ({ children }: { children?: unknown }) => children,
}));

// Tests see what they press: they needn't wait for a page or a dialog to slide in.
jest.mock('@/components/pressing/useHasArrived', () => ({
  useHasArrived: (isVisible: boolean) => isVisible,
}));

// What a browser uses where phones ask the device. Without its ending, a name means the file for phones.
jest.mock('@/services/permissions', () => jest.requireActual('@/services/permissions.ts'));
jest.mock('@/services/biometrics', () => jest.requireActual('@/services/biometrics.ts'));
jest.mock('@/services/localNotifications', () =>
  jest.requireActual('@/services/localNotifications.ts'),
);
jest.mock('@/services/deviceLinks', () => ({ onDeviceLink: jest.fn() }));
jest.mock('@/services/federatedSignIn/google', () =>
  jest.requireActual('@/services/federatedSignIn/google.web'),
);
jest.mock('@/services/sharePicture', () => jest.requireActual('@/services/sharePicture.ts'));
