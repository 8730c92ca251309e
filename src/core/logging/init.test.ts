const settings = {
  DD_CLIENT_TOKEN: 'token',
  DD_RUM_APPLICATION_ID: 'application',
  DD_ENVIRONMENT: 'staging',
};

type Logging = typeof import('.');

interface Build {
  settings?: object;
  apiUrl?: string;
  chatUrl?: string;
}

/** What the services are asked when such a build does `act`. */
const asked = (build: Build, act: (logging: Logging) => void) => {
  let calls: { service: string; operation: string; inputs: unknown[] }[] = [];
  jest.isolateModules(() => {
    jest.doMock('@/lib/config', () => ({
      buildSettings: { ...settings, ...build.settings },
      API_URL: build.apiUrl,
      STREAM: { BASE_URL: build.chatUrl },
      dev: () => false,
      isSteerable: true,
    }));
    act(jest.requireActual<Logging>('.'));
    calls = jest
      .requireActual<typeof import('@/services/recording')>('@/services/recording')
      .recordedCalls();
  });
  return calls;
};

const started = (build: Build) => asked(build, ({ init }) => init());

test('monitoring starts beside crash reporting, and knows its own hosts', () => {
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

test.each([undefined, 'no address'])('with %s as REST address it knows no host', apiUrl => {
  expect(started({ apiUrl })[1]?.inputs).toMatchObject([{ firstPartyHosts: [] }]);
});

test('without one of its keys monitoring stays off', () => {
  expect(started({ settings: { DD_ENVIRONMENT: '' } }).map(call => call.service)).toEqual([
    'crashReporting',
  ]);
});

test.each([
  ['https://chat.example.org', 0],
  [undefined, 2],
])('with the chat at %s its failing background requests are %d reports', (chatUrl, reports) => {
  const calls = asked({ chatUrl }, ({ logError }) =>
    logError('GET https://chat.example.org/sync failed'),
  );
  expect(calls).toHaveLength(reports);
});
