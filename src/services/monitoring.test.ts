import { NativeModules } from 'react-native';

import type { MonitoringConfiguration } from './monitoring';

jest.mock('@/lib/config', () => ({
  ...jest.requireActual<object>('@/lib/config'),
  API_URL: 'https://api.example.org',
  buildSettings: { DD_CLIENT_TOKEN: 'token' },
}));

const SETTINGS: MonitoringConfiguration = {
  clientToken: 'token',
  environment: 'production',
  applicationId: 'application',
  trackInteractions: true,
  trackResources: true,
  trackErrors: true,
  firstPartyHosts: ['api.example.org'],
};

/** What the client passes on to its native part, which uploads it. */
const uploaded: { operation: string; inputs: unknown[] }[] = [];
const nativePart = new Proxy(
  {},
  {
    get:
      (_, operation: string) =>
      async (...inputs: unknown[]) =>
        void uploaded.push({ operation, inputs }),
  },
);
const uploads = (name: RegExp) => uploaded.filter(({ operation }) => name.test(operation));

/** A request that is answered at once. The client follows all requests of this class, if it is allowed to. */
class AnsweredRequest {
  static readonly DONE = 4;
  readonly readyState = AnsweredRequest.DONE;
  open() {}
  setRequestHeader() {}
  getResponseHeader = () => '0';
  onreadystatechange() {}
  send() {
    this.onreadystatechange();
  }
}

let onError: (error: Error) => void;
const ErrorUtils = {
  getGlobalHandler: () => () => undefined,
  setGlobalHandler: (handler: typeof onError) => (onError = handler),
};

async function start() {
  for (const name of ['DdSdk', 'DdRum', 'DdLogs', 'DdTrace']) NativeModules[name] = nativePart;
  Object.assign(globalThis, { XMLHttpRequest: AnsweredRequest, ErrorUtils });
  const service = jest.requireActual<typeof import('./monitoring')>('./monitoring.native');
  await service.monitoring.start(SETTINGS);
  return service;
}

test('records requests without the codes and words in their addresses', async () => {
  const { performanceMetrics } = await start();

  const metric = performanceMetrics.startHttpMetric('/profile/code/{code}', 'GET');
  const request = new XMLHttpRequest();
  request.open('GET', 'https://api.example.org/profile/code/SECRET');
  request.send();
  metric.stop({ status: 200 });
  await new Promise(setImmediate);

  expect(uploads(/Resource$/).map(({ inputs }) => inputs.slice(0, 3))).toEqual([
    ['1 GET', 'GET', 'https://api.example.org/profile/code/{code}'],
    ['1 GET', 200, 'xhr'],
  ]);
  expect(metric.headers).toMatchObject({ traceparent: expect.any(String) });
  // On iOS, the native part follows all requests by itself if there is a list of hosts, even an empty one.
  expect(uploads(/^initialize$/)).toMatchObject([
    { inputs: [{ rumConfiguration: { firstPartyHosts: undefined } }] },
  ]);
});

test('records errors without addresses, and without the replies that they hold', async () => {
  const { monitoring } = await start();
  const text = 'Could not open https://example.org/secret';
  monitoring.log('error', text, { errorMessage: text });
  onError(Object.assign(new Error(text), { reply: { answer: 'secret' } }));
  await new Promise(setImmediate);

  const hidden = 'Could not open https://…';
  expect(uploads(/^(error|addError)$/)).toMatchObject([
    {
      operation: 'addError',
      inputs: { 0: hidden, 2: expect.stringContaining(`Error: ${hidden}\n`) },
    },
    { operation: 'error', inputs: { 0: hidden, 1: { errorMessage: hidden } } },
  ]);
  expect(JSON.stringify(uploaded)).not.toContain('secret');
});
