import { Client, Event, type EventPayload } from '@bugsnag/core';
import deliver from '@bugsnag/delivery-expo';
import addApp from '@bugsnag/plugin-expo-app';
import handleErrors from '@bugsnag/plugin-react-native-global-error-handler';
import readHermesStacks from '@bugsnag/plugin-react-native-hermes';
import handleRejections from '@bugsnag/plugin-react-native-unhandled-rejection';
import { manufacturer, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

import { buildSettings, dev } from '@/lib/config';
import { appVersion } from '@/lib/utils';

import { type CrashReporting, crashReporting as standIn } from './crashReporting.ts';
import { getDeviceId } from './deviceId';
import { hideAddresses } from './hideAddresses';

const { BUGSNAG_API_KEY } = buildSettings;

/** Parts of the client that Bugsnag's own packages use, but that its types lack. */
type CreateClient = new (
  settings: object,
  schema: undefined,
  plugins: object[],
  notifier: EventPayload['notifier'],
) => Client & { _setDelivery(delivery: unknown): void };

/**
 * Does the same as Bugsnag's package for Expo, but without the parts that log the console, requests and sessions, and
 * without the one that reads the keychain at every start.
 */
function createClient() {
  Object.assign(Event, { __type: 'expojs' });
  const client = new (Client as unknown as CreateClient)(
    {
      apiKey: BUGSNAG_API_KEY,
      appVersion: appVersion(),
      releaseStage: dev() ? 'development' : 'production',
    },
    undefined,
    [handleErrors(), handleRejections, readHermesStacks(), addApp],
    { name: 'Bugsnag Expo', version: '57.1.0', url: 'https://github.com/bugsnag/bugsnag-expo' },
  );
  client.addOnError(({ device, errors }) => {
    for (const error of errors) error.errorMessage = hideAddresses(error.errorMessage);
    const system = { osName: Platform.OS, osVersion: osVersion ?? undefined };
    const model = { manufacturer: manufacturer ?? undefined, model: modelName ?? undefined };
    Object.assign(device, system, model, { id: getDeviceId(), time: new Date() });
  });
  client._setDelivery(deliver);
  return client;
}

let client: Client | undefined;

const bugsnag: CrashReporting = {
  start() {
    client ??= createClient();
  },
  report: error => client?.notify(typeof error === 'string' ? new Error(error) : error),
  leaveBreadcrumb: (message, metadata = {}) =>
    client?.leaveBreadcrumb(hideAddresses(message), hideAddresses(metadata)),
  setUser: userId => client?.setUser(userId),
  enterScreen(name) {
    client?.leaveBreadcrumb(name, { from: client.getContext() }, 'navigation');
    client?.setContext(name);
  },
};

export const crashReporting = BUGSNAG_API_KEY ? bugsnag : standIn;
