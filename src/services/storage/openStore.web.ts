import { createMemoryStore, type KeyValueStore, storeOver } from './keyValueStore';

/** A browser that is told to keep nothing refuses already the question. */
function getLocalStorage() {
  try {
    return window.localStorage;
  } catch {
    return undefined;
  }
}

/** A browser keeps no secret from whoever uses it, so there is no key here. */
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
