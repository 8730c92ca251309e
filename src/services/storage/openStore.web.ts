import { createMemoryStore, type KeyValueStore, storeOver } from './keyValueStore';

/** In browsers that block storage, even reading this property throws. */
function getLocalStorage() {
  try {
    return window.localStorage;
  } catch {
    return undefined;
  }
}

/** Not encrypted, because in a browser the key would be stored next to the data. */
export function openStore(id: string): KeyValueStore {
  const storage = getLocalStorage();
  if (!storage) return createMemoryStore();
  const prefix = `${id}/`;
  return storeOver({
    getItem: key => storage.getItem(prefix + key),
    setItem: (key, text) => storage.setItem(prefix + key, text),
    removeItem: key => storage.removeItem(prefix + key),
    keys: () =>
      Object.keys(storage)
        .filter(key => key.startsWith(prefix))
        .map(key => key.slice(prefix.length)),
  });
}
