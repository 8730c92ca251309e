import { Platform } from 'react-native';

import { dev } from '@/lib/config';

import type { KeyValueStore } from './keyValueStore';
import { openStore } from './openStore';

const KEY_LENGTH = 32;

/**
 * Opens a store that on phones only holders of its key can read. A build for users never opens a
 * plain one by mistake: without a whole key it refuses.
 */
export function openEncryptedStore(id: string, encryptionKey: string | undefined): KeyValueStore {
  if (encryptionKey?.length === KEY_LENGTH) return openStore(id, encryptionKey);
  if (!dev() && Platform.OS !== 'web') {
    throw new Error(`The store ${id} needs a key of ${KEY_LENGTH} characters`);
  }
  return openStore(id);
}

let plainStore: KeyValueStore | undefined;

/** The one store without encryption, for nothing that is private. */
export const getPlainStore = () => (plainStore ??= openStore('twained-plain-storage'));
