import { preparePlayer } from '@/components';
import { appVersion } from '@/lib/utils';
import { getPlainStore } from '@/services/storage';

const KEY = 'version-with-late-greeting';

/**
 * Whether the greeting can play without a wait. If its player once started too late, as on slow phones, the greeting
 * is left out until the next version of the app.
 */
export const canGreet = async () =>
  getPlainStore().getString(KEY) !== appVersion() && (await preparePlayer());

export const rememberLateGreeting = () => getPlainStore().set(KEY, appVersion());
