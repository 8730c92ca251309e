import { createMMKV } from 'react-native-mmkv';
import { fromMmkv } from './fromMmkv';
import type { KeyValueStore } from './keyValueStore';

/** A browser keeps no secret from whoever uses it, and its storage takes no key. */
export const openEncryptedStore = (id: string, _encryptionKey?: string): KeyValueStore =>
  fromMmkv(createMMKV({ id }));
