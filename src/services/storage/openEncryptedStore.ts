import { createMMKV } from 'react-native-mmkv';
import { dev } from '@/lib/config';
import { fromMmkv } from './fromMmkv';
import type { KeyValueStore } from './keyValueStore';

const KEY_LENGTH = 32;

/**
 * Opens a store that only holders of its key can read. A build for users never opens a plain one by
 * mistake: without a whole key it refuses.
 */
export function openEncryptedStore(id: string, encryptionKey: string | undefined): KeyValueStore {
  if (encryptionKey?.length === KEY_LENGTH) {
    return fromMmkv(createMMKV({ id, encryptionKey, encryptionType: 'AES-256' }));
  }
  if (!dev()) throw new Error(`The store ${id} needs a key of ${KEY_LENGTH} characters`);
  return fromMmkv(createMMKV({ id }));
}
