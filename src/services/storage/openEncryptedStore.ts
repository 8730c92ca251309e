import { Platform } from 'react-native';

import { dev } from '@/lib/config';

import { keepUnwritten, type KeyValueStore } from './keyValueStore';
import { openStore } from './openStore';

const KEY_LENGTH = 32;

/**
 * Opens a store that is encrypted on phones. Without a complete key, a build for users throws
 * instead of opening an unencrypted store.
 */
export function openEncryptedStore(id: string, encryptionKey: string | undefined): KeyValueStore {
  if (encryptionKey?.length === KEY_LENGTH) return openStore(id, encryptionKey);
  if (!dev() && Platform.OS !== 'web') {
    throw new Error(`The store ${id} needs a key of ${KEY_LENGTH} characters`);
  }
  return openStore(id);
}

let plainStore: KeyValueStore | undefined;

/**
 * The only store without encryption. Never use it for private data. A full disk isn't reported, as reports
 * need this store themselves.
 */
export const getPlainStore = () =>
  (plainStore ??= keepUnwritten(openStore('twained-plain-storage'), () => undefined));
