jest.mock('@/lib/config', () => ({
  ...jest.requireActual<object>('@/lib/config'),
  buildSettings: { BUGSNAG_API_KEY: '0123456789abcdef0123456789abcdef' },
}));

jest.mock('@react-native-community/netinfo', () => ({
  addEventListener: () => undefined,
  fetch: async () => ({ isConnected: false }),
}));

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: {},
  digestStringAsync: async () => 'hash',
  randomUUID: () => 'device',
}));

const mockFiles: string[] = [];
jest.mock('expo-file-system', () => {
  class Directory {
    exists = true;
    list = () => [];
  }
  class File {
    write = (text: string) => mockFiles.push(text);
  }
  return { Directory, File, Paths: { cache: {} } };
});

test('stores a fatal error with the user and the breadcrumbs before the app ends', async () => {
  const endApp = jest.fn(() => expect(mockFiles).toHaveLength(1));
  let onError: ((error: Error, isFatal: boolean) => void) | undefined;
  const ErrorUtils = {
    getGlobalHandler: () => endApp,
    setGlobalHandler: (handler: typeof onError) => (onError = handler),
  };
  Object.assign(globalThis, { ErrorUtils });

  const { crashReporting } =
    jest.requireActual<typeof import('./crashReporting')>('./crashReporting.native');
  crashReporting.start();
  crashReporting.setUser('ann');
  crashReporting.enterScreen('Today');
  crashReporting.leaveBreadcrumb('daily_goal_completed', { count: 1 });
  crashReporting.leaveBreadcrumb('Could not open www.example.org/secret', {
    error: 'No app for https://example.org/secret',
  });
  const error = new TypeError('https://example.org/secret is not a function');
  error.stack = `TypeError: ${error.message}
    at onPress (address at /data/app/main.jsbundle:1:2345)`;
  onError!(error, true);
  await new Promise(setImmediate);

  expect(endApp).toHaveBeenCalledWith(error, true);
  const { events } = JSON.parse(JSON.parse(mockFiles[0]!).opts.body);
  expect(events).toMatchObject([
    {
      exceptions: [
        {
          errorClass: 'TypeError',
          message: 'https://… is not a function',
          stacktrace: [{ method: 'onPress', lineNumber: 1 }],
        },
      ],
      unhandled: true,
      user: { id: 'ann' },
      context: 'Today',
      breadcrumbs: [
        { name: 'Today' },
        { name: 'daily_goal_completed', metaData: { count: 1 } },
        { name: 'Could not open www.…', metaData: { error: 'No app for https://…' } },
      ],
      device: { id: 'device', osName: 'ios' },
    },
  ]);
  expect(mockFiles[0]).not.toContain('secret');
});
