import { recordedCalls } from '@/services/recording';

import { logError, logFirebaseError, logInfo, logNonFatal, logWarn } from './logging';

type Levels = 'error' | 'warn' | 'info' | 'log';
const written = (['error', 'warn', 'info', 'log'] satisfies Levels[]).map(level =>
  jest.spyOn(console, level).mockImplementation(),
);

/** What reached crash reporting, monitoring and the console because of `log`. */
const effects = (log: () => void) => {
  const before = recordedCalls().length;
  written.forEach(spy => spy.mockClear());
  log();
  const calls = recordedCalls().slice(before);
  return {
    reports: calls.filter(call => call.service === 'crashReporting').map(call => call.inputs[0]),
    entries: calls.filter(call => call.service === 'monitoring').map(call => call.inputs),
    lines: written.reduce((sum, spy) => sum + spy.mock.calls.length, 0),
  };
};

const refused = new Error('refused');

test.each<[string, () => void, unknown[], unknown[]]>([
  [
    'an error with a place',
    () => logError(refused, 'Could not save'),
    [refused],
    ['error', 'Could not save', { errorMessage: 'refused' }],
  ],
  [
    'an error alone',
    () => logError(refused),
    [refused],
    ['error', 'refused', { errorMessage: 'refused' }],
  ],
  [
    'a lone text',
    () => logError('offline'),
    ['offline'],
    ['error', 'Empty error message', { errorMessage: 'offline' }],
  ],
  [
    'a record with a message',
    () => logError({ message: 'status 500' }),
    ['status 500'],
    ['error', 'status 500', { errorMessage: undefined }],
  ],
  [
    'a record without one',
    () => logError({ status: 500 }),
    [],
    ['error', 'Empty error message', { errorMessage: undefined }],
  ],
  [
    'nothing at all',
    () => logError(undefined),
    [],
    ['error', 'Empty error message', { errorMessage: undefined }],
  ],
  [
    'an empty note',
    () => logNonFatal(''),
    [new Error('')],
    ['info', 'Empty error message', { errorMessage: '' }],
  ],
  [
    'a failed sign-in',
    () => logFirebaseError({ code: 'auth/user-disabled', message: 'disabled' }, 'Sign in'),
    [new Error('disabled')],
    ['error', 'Sign in', { errorMessage: 'disabled' }],
  ],
  [
    'a warning about known noise',
    () => logWarn('timeout of 9876ms exceeded'),
    ['timeout of 9876ms exceeded'],
    ['info', 'timeout of 9876ms exceeded', undefined],
  ],
  ['a note', () => logInfo('started'), ['started'], ['info', 'started', undefined]],
])('sends %s to both services and the console', (_, log, reports, entry) => {
  expect(effects(log)).toEqual({ reports, entries: [entry], lines: 1 });
});

test.each<[string, () => void]>([
  ['a noisy error', () => logError(new Error('x: timeout of 9876ms exceeded'), 'Chat')],
  ['a noisy place', () => logError(refused, 'initial WS connection could not be established')],
  ['being offline', () => logFirebaseError({ code: 'auth/network-request-failed', message: '' })],
  ['no failure', () => logFirebaseError(null)],
])('ignores %s', (_, log) => {
  expect(effects(log)).toEqual({ reports: [], entries: [], lines: 0 });
});

/** The keys of monitoring. */
const keys = {
  DD_CLIENT_TOKEN: 'token',
  DD_RUM_APPLICATION_ID: 'application',
  DD_ENVIRONMENT: 'staging',
};

type Logging = typeof import('./logging');

interface Build {
  settings?: object;
  apiUrl?: string;
  chatUrl?: string;
}

/** The calls to the services that `act` causes in such a build. */
const asked = (build: Build, act: (logging: Logging) => void) => {
  let calls: { service: string; operation: string; inputs: unknown[] }[] = [];
  jest.isolateModules(() => {
    jest.doMock('@/lib/config', () => ({
      buildSettings: { ...keys, ...build.settings },
      API_URL: build.apiUrl,
      STREAM: { BASE_URL: build.chatUrl },
      dev: () => false,
      isSteerable: true,
    }));
    act(jest.requireActual<Logging>('./logging'));
    calls = jest
      .requireActual<typeof import('@/services/recording')>('@/services/recording')
      .recordedCalls();
  });
  return calls;
};

const started = (build: Build) => asked(build, ({ init }) => init());

test('starts monitoring together with crash reporting, with the API’s host as a first-party host', () => {
  const [crashReporting, monitoring] = started({
    apiUrl: 'https://api.example.org:8443/v1',
  });
  expect(crashReporting).toMatchObject({ service: 'crashReporting', operation: 'start' });
  expect(monitoring?.inputs).toEqual([
    {
      clientToken: 'token',
      applicationId: 'application',
      environment: 'staging',
      trackInteractions: true,
      trackResources: true,
      trackErrors: true,
      nativeCrashReportEnabled: true,
      serviceName: 'com.twained.app',
      sessionSamplingRate: 10,
      firstPartyHosts: ['api.example.org:8443'],
    },
  ]);
});

test.each([undefined, 'no address'])(
  'with %s as the API’s address, there are no first-party hosts',
  apiUrl => {
    expect(started({ apiUrl })[1]?.inputs).toMatchObject([{ firstPartyHosts: [] }]);
  },
);

test('doesn’t start monitoring without all of its keys', () => {
  expect(started({ settings: { DD_ENVIRONMENT: '' } }).map(call => call.service)).toEqual([
    'crashReporting',
  ]);
});

test.each([
  ['https://chat.example.org', 0],
  [undefined, 2],
])(
  'with the chat at %s, a failed background request of the chat causes %d reports',
  (chatUrl, reports) => {
    const calls = asked({ chatUrl }, ({ logError }) =>
      logError('GET https://chat.example.org/sync failed'),
    );
    expect(calls).toHaveLength(reports);
  },
);
