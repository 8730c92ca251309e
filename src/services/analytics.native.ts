import { Config } from '@amplitude/analytics-core/lib/cjs/config';
import { AmplitudeCore } from '@amplitude/analytics-core/lib/cjs/core-client';
import { Identify } from '@amplitude/analytics-core/lib/cjs/identify';
import { Destination } from '@amplitude/analytics-core/lib/cjs/plugins/destination';
import { FetchTransport } from '@amplitude/analytics-core/lib/cjs/transports/fetch';
import type { Event } from '@amplitude/analytics-core/lib/cjs/types/event/event';
import type { Storage } from '@amplitude/analytics-core/lib/cjs/types/storage';
import { manufacturer, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

import { AMPLITUDE_KEY, buildSettings } from '@/lib/config';
import { appVersion, runLater } from '@/lib/utils';

import { type ProductAnalytics, productAnalytics as standIn } from './analytics.ts';
import { getDeviceId, renewDeviceId } from './deviceId';
import { openEncryptedStore } from './storage';

export { usageAnalytics } from './analytics.ts';

/** After a longer pause a new session begins. */
const MAX_PAUSE_MS = 5 * 60_000;
/** How many unsent events are stored. */
const MAX_STORED = 1000;

/** Stores the unsent events, encrypted, as they say what the user did. */
function createStorage(): Storage<Event[]> {
  const store = openEncryptedStore('twained-analytics', buildSettings.SETTINGS_STORE_KEY);
  return {
    isEnabled: async () => true,
    get: async key => JSON.parse(store.getString(key) ?? '[]') as Event[],
    getRaw: async key => store.getString(key),
    set: async (key, events) => store.set(key, JSON.stringify(events.slice(-MAX_STORED))),
    remove: async key => store.remove(key),
    reset: async () => store.clearAll(),
  };
}

/** Starts Amplitude's client, which queues the events, stores them and retries failed uploads. */
async function startClient(apiKey: string, serverUrl: string | undefined) {
  const uploads = new Destination();
  // Otherwise an upload on demand would delete the events that it can't send.
  const flush = uploads.flush.bind(uploads);
  uploads.flush = () => flush(true);
  const client = new AmplitudeCore();
  const config = new Config({
    apiKey,
    serverUrl,
    storageProvider: createStorage(),
    transportProvider: new FetchTransport(),
    // By default it deletes events after a minute without a network.
    flushMaxRetries: Infinity,
    logLevel: 0,
  });
  // Each of Amplitude's clients extends this class and calls its protected method.
  await (client as unknown as { _init(config: Config): Promise<void> })._init(config);
  await client.add(uploads).promise;
  return client;
}

let started: ReturnType<typeof startClient> | undefined;
let userId: string | undefined;
let sessionId = 0;
let lastEventAt = 0;

function describeEvent() {
  const time = Date.now();
  if (time - lastEventAt > MAX_PAUSE_MS) sessionId = time;
  lastEventAt = time;
  return {
    time,
    session_id: sessionId,
    user_id: userId,
    device_id: getDeviceId(),
    platform: Platform.OS,
    os_version: osVersion ?? undefined,
    device_manufacturer: manufacturer ?? undefined,
    device_model: modelName ?? undefined,
    app_version: appVersion(),
  };
}

type EventDetails = ReturnType<typeof describeEvent>;

/** Events wait until the client has loaded, but have the time and the user of this moment. */
function send(sendTo: (client: AmplitudeCore, details: EventDetails) => void) {
  const details = describeEvent();
  void started?.then(client => sendTo(client, details)).catch(() => undefined);
}

const changeUser = (change: (user: Identify) => void) =>
  send((client, details) => {
    const user = new Identify();
    change(user);
    client.identify(user, details);
  });

const amplitude: ProductAnalytics = {
  async start({ apiKey, serverUrl }) {
    // Loading its code at once would delay the first screen.
    started = new Promise(resolve => {
      runLater(() => resolve(startClient(apiKey, serverUrl)));
    });
  },
  setUserId(id) {
    userId = id ?? undefined;
  },
  setUserProperties: async properties =>
    changeUser(user =>
      Object.entries(properties).forEach(([name, value]) => user.set(name, value)),
    ),
  setUserPropertyList: (name, values) => changeUser(user => user.set(name, [...values])),
  clearUserProperties: () => changeUser(user => user.clearAll()),
  regenerateDeviceId: renewDeviceId,
  logEvent: (name, properties) =>
    send((client, details) => client.track(name, properties, details)),
  uploadEvents: async () => (await started)?.flush().promise,
};

/** Product analytics also record screens and users, so `usageAnalytics` needs no service of its own. */
export const productAnalytics = AMPLITUDE_KEY && AMPLITUDE_KEY !== 'local' ? amplitude : standIn;
