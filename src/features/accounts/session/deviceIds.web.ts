import { randomUUID } from 'expo-crypto';

import { getPlainStore } from '@/services/storage';

const KEY = 'device.id';

/** A browser has no name of its own, so it gets one, which it keeps until somebody signs out. */
export async function getUniqueId() {
  const known = getPlainStore().getString(KEY);
  const id = known ?? randomUUID();
  if (!known) getPlainStore().set(KEY, id);
  return id;
}
