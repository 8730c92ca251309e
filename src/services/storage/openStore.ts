import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore } from './keyValueStore';

export function openStore(id: string, encryptionKey?: string): KeyValueStore {
  const mmkv = createMMKV(
    encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id },
  );
  return {
    getString: key => mmkv.getString(key),
    set: (key, text) => mmkv.set(key, text),
    remove: key => void mmkv.remove(key),
    contains: key => mmkv.contains(key),
    getAllKeys: () => mmkv.getAllKeys(),
    clearAll: () => mmkv.clearAll(),
    onChange(callback) {
      const listener = mmkv.addOnValueChangedListener(callback);
      return () => listener.remove();
    },
  };
}
