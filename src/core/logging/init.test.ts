const settings = {
  DD_CLIENT_TOKEN: 'token',
  DD_RUM_APPLICATION_ID: 'application',
  DD_ENVIRONMENT: 'staging',
};

type Logging = typeof import('.');

/** What the services are asked when a build with these settings does `act`. */
const asked = (overrides: object, apiUrl: string | undefined, act: (logging: Logging) => void) => {
  let calls: { service: string; operation: string; inputs: unknown[] }[] = [];
  jest.isolateModules(() => {
    jest.doMock('@/lib/config', () => ({
      buildSettings: { ...settings, ...overrides },
      API_URL: apiUrl,
      dev: () => false,
    }));
    act(jest.requireActual<Logging>('.'));
    calls = jest
      .requireActual<typeof import('@/services/recording')>('@/services/recording')
      .recordedCalls();
  });
  return calls;
};

const started = (overrides: object, apiUrl?: string) =>
  asked(overrides, apiUrl, ({ init }) => init());

test('monitoring starts beside crash reporting, and knows its own hosts', () => {
  const [crashReporting, monitoring] = started({}, 'https://api.example.org:8443/v1');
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

test.each([undefined, 'no address'])('with %s as REST address it knows no host', address => {
  expect(started({}, address)[1]?.inputs).toMatchObject([{ firstPartyHosts: [] }]);
});

test('without one of its keys monitoring stays off', () => {
  expect(started({ DD_ENVIRONMENT: '' }).map(call => call.service)).toEqual(['crashReporting']);
});

test.each([
  ['https://chat.example.org', 0],
  [undefined, 2],
])('with the chat at %s its failing background requests are %d reports', (address, reports) => {
  const calls = asked({ STREAM_BASE_URL: address }, undefined, ({ logError }) =>
    logError('GET https://chat.example.org/sync failed'),
  );
  expect(calls).toHaveLength(reports);
});
