import type { Platform as PlatformType } from 'react-native';

interface Build {
  os: string;
  serverHost?: string;
  isRelease?: boolean;
  useLocal?: string;
  address?: string;
}

const build = ({ os, serverHost: ServerHost, isRelease, useLocal, address }: Build) => {
  process.env.EXPO_PUBLIC_USE_LOCAL = useLocal;
  process.env.EXPO_PUBLIC_GCP_API = address;
  let config: typeof import('.') | undefined;
  jest.isolateModules(() => {
    const { Platform } = jest.requireActual<{ Platform: typeof PlatformType }>('react-native');
    Object.defineProperties(Platform, {
      OS: { value: os },
      constants: { value: { ...Platform.constants, ServerHost } },
    });
    Object.assign(globalThis, { __DEV__: !isRelease });
    config = jest.requireActual<typeof import('.')>('.');
  });
  return config;
};

afterEach(() => Object.assign(globalThis, { __DEV__: true }));

const address = 'https://api.example.org/v1';

test.each<[Build, string | undefined]>([
  [{ os: 'ios', useLocal: 'true', address }, 'http://127.0.0.1:8080/v1'],
  [{ os: 'web', useLocal: 'true', address }, 'http://127.0.0.1:8080/v1'],
  [
    { os: 'android', serverHost: '10.0.2.2:8081', useLocal: 'true', address },
    'http://10.0.2.2:8080/v1',
  ],
  [
    { os: 'android', serverHost: 'localhost:8081', useLocal: 'true', address },
    'http://localhost:8080/v1',
  ],
  [{ os: 'ios', useLocal: 'TRUE', address }, address],
  [{ os: 'ios', useLocal: 'true', address, isRelease: true }, address],
  [{ os: 'web', address: `${address}/` }, address],
])('the build %j uses %s', (settings, url) => {
  expect(build(settings)?.API_URL).toBe(url);
});
