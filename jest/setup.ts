import 'react-native-gesture-handler/jestSetup';

jest.mock('@react-native-community/netinfo', () => jest.requireActual('./network').netInfo);
jest.mock('@/services/storage/openStore', () => jest.requireActual('./device'));
