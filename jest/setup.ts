jest.mock('@react-native-community/netinfo', () => jest.requireActual('./network').netInfo);

export {};
