import { type HttpClient, SdkEvaluationApi } from '@amplitude/experiment-core';

import {
  AMPLITUDE_EXPERIMENT_ANDROID_KEY,
  AMPLITUDE_EXPERIMENT_IOS_KEY,
  android,
} from '@/lib/config';
import { promiseTimeout } from '@/lib/utils';

import { getDeviceId } from './deviceId';
import { experiments as standIn, type ExperimentService, storeVariants } from './experiments.ts';

export { DefaultExperimentsValues, Experiments } from './experiments.ts';

const MAX_WAIT_MS = 10_000;

const http: HttpClient = {
  async request({ requestUrl, method, headers }) {
    const response = await fetch(requestUrl, { method, headers });
    return { status: response.status, body: await response.text() };
  },
};

let settings: Parameters<ExperimentService['start']>[0] | undefined;

const amplitude: ExperimentService = {
  ...standIn,
  start(given) {
    settings = given;
  },
  async fetch({ user_id, user_properties }) {
    if (!settings) throw new Error('Experiments have not started');
    const { deploymentKey, serverUrl = 'https://api.lab.amplitude.com' } = settings;
    const api = new SdkEvaluationApi(deploymentKey, serverUrl, http);
    const user = { user_id: user_id ?? undefined, device_id: getDeviceId(), user_properties };
    const variants = await promiseTimeout(api.getVariants(user), null, 'getVariants', MAX_WAIT_MS);
    if (!variants) throw new Error('The experiments have not answered in time');
    const values = Object.entries(variants).map(([flag, { value }]) => [flag, { value }]);
    storeVariants(Object.fromEntries(values));
  },
};

const key = android() ? AMPLITUDE_EXPERIMENT_ANDROID_KEY : AMPLITUDE_EXPERIMENT_IOS_KEY;

export const experiments = key && key !== 'local' ? amplitude : standIn;
