import type { KeyValueStore } from './keyValueStore';
import { storeOver } from './storeOver';

/** What the store can't take, as when the disk is full, holds at least until the app ends. */
export function keepUnwritten(
  store: KeyValueStore,
  onFailure: (error: unknown) => void,
): KeyValueStore {
  const unwritten = new Map<string, string>();
  return storeOver({
    getItem: key => unwritten.get(key) ?? store.getString(key),
    setItem(key, text) {
      try {
        store.set(key, text);
        unwritten.delete(key);
      } catch (error) {
        onFailure(error);
        unwritten.set(key, text);
      }
    },
    removeItem(key) {
      unwritten.delete(key);
      store.remove(key);
    },
    keys: () => [...new Set([...store.getAllKeys(), ...unwritten.keys()])],
  });
}
