import { randomUUID } from 'expo-crypto';

import { getPlainStore } from '@/services/storage';

const KEY = 'device.id';

/** Browsers have no id of their own, so a random one is kept until the user signs out. */
export async function getUniqueId() {
  const known = getPlainStore().getString(KEY);
  const id = known ?? randomUUID();
  if (!known) getPlainStore().set(KEY, id);
  return id;
}
