import type { KeyValueStore } from './keyValueStore';
import { storeOver } from './storeOver';

/** Holds its texts until the app ends; the texts given are what it begins with. */
export function createMemoryStore(texts = new Map<string, string>()): KeyValueStore {
  return storeOver({
    getItem: key => texts.get(key),
    setItem: (key, text) => texts.set(key, text),
    removeItem: key => texts.delete(key),
    keys: () => [...texts.keys()],
  });
}
