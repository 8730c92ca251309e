import { randomUUID } from 'expo-crypto';

import { getPlainStore } from './storage';

const KEY = 'deviceId';

export const renewDeviceId = () => getPlainStore().set(KEY, randomUUID());

/** Identifies this device for analytics and experiments while nobody is signed in. */
export function getDeviceId(): string {
  if (!getPlainStore().contains(KEY)) renewDeviceId();
  return getPlainStore().getString(KEY)!;
}
