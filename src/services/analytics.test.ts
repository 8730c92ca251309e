import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { wipeDevice } from '@tests/device';

jest.mock('@/lib/config', () => ({
  ...jest.requireActual<object>('@/lib/config'),
  AMPLITUDE_KEY: 'key',
  AMPLITUDE_EXPERIMENT_IOS_KEY: 'key',
}));

jest.mock('expo-crypto', () => ({ randomUUID: () => crypto.randomUUID() }));

interface Upload {
  events: { [field: string]: unknown }[];
}

/** Stands in for both of Amplitude's services. */
const uploads: Upload[] = [];
const users: { [field: string]: unknown }[] = [];
let isBroken = false;
const server = createServer((request, response) => {
  let body = '';
  request.on('data', part => (body += part));
  request.on('end', () => {
    const user = request.headers['x-amp-exp-user'];
    if (user) users.push(JSON.parse(Buffer.from(String(user), 'base64url').toString()));
    else uploads.push(JSON.parse(body));
    response.statusCode = isBroken ? 503 : 200;
    const variants = { bookmarks: { key: 'treatment', value: 'on' } };
    response.end(JSON.stringify(user ? variants : { code: response.statusCode }));
  });
});
let serverUrl = '';
beforeAll(async () => {
  await new Promise<void>(resolve => void server.listen(0, '127.0.0.1', resolve));
  serverUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

/** Returns the clients as a new start of the app creates them. */
async function startApp() {
  jest.resetModules();
  const { productAnalytics } =
    jest.requireActual<typeof import('./analytics')>('./analytics.native');
  const { experiments } =
    jest.requireActual<typeof import('./experiments')>('./experiments.native');
  experiments.start({ deploymentKey: 'deployment', serverUrl });
  await productAnalytics.start({ apiKey: 'key', serverUrl });
  return { experiments, productAnalytics };
}

beforeEach(() => {
  wipeDevice();
  uploads.length = 0;
  users.length = 0;
  isBroken = false;
});

test('sends failed events again after a restart', async () => {
  const { productAnalytics } = await startApp();
  productAnalytics.setUserId('ann');
  productAnalytics.logEvent('daily_goal_completed', { count: 1 });
  await productAnalytics.setUserProperties({ hasPush: 'true' });
  productAnalytics.setUserId(null);
  isBroken = true;
  await productAnalytics.uploadEvents();
  isBroken = false;

  const restarted = await startApp();
  await restarted.productAnalytics.uploadEvents();
  const [failed, sent] = uploads.map(({ events }) => events);
  expect(sent).toEqual(failed);
  expect(sent).toMatchObject([
    { event_type: 'daily_goal_completed', event_properties: { count: 1 }, user_id: 'ann' },
    { event_type: '$identify', user_properties: { $set: { hasPush: 'true' } }, user_id: 'ann' },
  ]);
});

test('identifies the user and the device, and keeps the variants if the service fails', async () => {
  const { experiments, productAnalytics } = await startApp();
  await experiments.fetch({ user_id: 'ann', user_properties: { hasPush: 'true' } });
  expect(experiments.all()).toEqual({ bookmarks: { value: 'on' } });
  productAnalytics.logEvent('session_completed', {});
  await productAnalytics.uploadEvents();
  const deviceId = uploads[0]!.events[0]!.device_id;
  expect(users).toEqual([
    { user_id: 'ann', device_id: deviceId, user_properties: { hasPush: 'true' } },
  ]);

  isBroken = true;
  await expect(experiments.fetch({ user_id: 'ann', user_properties: {} })).rejects.toThrow('503');
  expect((await startApp()).experiments.all()).toEqual({ bookmarks: { value: 'on' } });
});
