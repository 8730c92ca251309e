import { getPlainStore } from '@/services/storage';

const KEY = 'device.id';

/** Browsers have no device id, so a random one is stored until the user signs out. */
export async function getUniqueId() {
  const known = getPlainStore().getString(KEY);
  const id = known ?? crypto.randomUUID();
  if (!known) getPlainStore().set(KEY, id);
  return id;
}
