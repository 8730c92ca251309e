import 'react-native-gesture-handler/jestSetup';

jest.mock('@react-native-community/netinfo', () => jest.requireActual('./network').netInfo);
jest.mock('@/services/storage/openStore', () => jest.requireActual('./device'));

// Each worker has a REST service of its own, should its tests start one.
process.env.EXPO_PUBLIC_GCP_API = `http://127.0.0.1:${10_000 + (process.pid % 20_000)}/v1`;
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Only phones and browsers can move a dialog out of the screen that holds it: tests find it in its place.
jest.mock('@/components/portal/PortalHost', () => ({
  PortalHost: ({ children }: { children?: unknown }) => children,
}));
