import { buildSettings } from '@/lib/config';
import { getPlainStore, openEncryptedStore, type KeyValueStore } from '@/services/storage';

let encryptedStore: KeyValueStore | undefined;

const getEncryptedStore = () =>
  (encryptedStore ??= openEncryptedStore('twained-redux-storage', buildSettings.GLOBAL_STORE_KEY));

/** Older versions kept the state in the plain store: it stays there until it is written here. */
export const reduxStorage = {
  setItem(key: string, text: string) {
    getEncryptedStore().set(key, text);
    getPlainStore().remove(key);
    return true;
  },
  getItem: (key: string) => getEncryptedStore().getString(key) || getPlainStore().getString(key),
  removeItem: (key: string) => getEncryptedStore().remove(key),
  clear: () => getEncryptedStore().clearAll(),
};
