/** Texts by key, read and written synchronously. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): void;
  contains(key: string): boolean;
  getAllKeys(): string[];
  clearAll(): void;
  /** Called with the key of every write and removal; returns what ends the subscription. */
  onChange(callback: (key: string) => void): () => void;
}

/** Has room for far more than settings need. */
export interface LargeStore extends KeyValueStore {
  /**
   * Set while what earlier runs left is still being read: until then the store lacks it. What has been
   * written meanwhile stays. It never fails.
   */
  readonly reading?: Promise<void>;
}

interface Texts {
  getItem(key: string): string | null | undefined;
  setItem(key: string, text: string): unknown;
  removeItem(key: string): unknown;
  keys(): string[];
}

/** Makes a store of anything that holds texts. */
export function storeOver(texts: Texts): KeyValueStore {
  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => listeners.forEach(listener => listener(key));
  const remove = (key: string) => {
    texts.removeItem(key);
    tell(key);
  };
  return {
    getString: key => texts.getItem(key) ?? undefined,
    set(key, text) {
      texts.setItem(key, text);
      tell(key);
    },
    remove,
    contains: key => typeof texts.getItem(key) === 'string',
    getAllKeys: texts.keys,
    clearAll: () => texts.keys().forEach(remove),
    onChange(callback) {
      listeners.add(callback);
      return () => void listeners.delete(callback);
    },
  };
}

/** Holds its texts until the app ends; the texts given are what it begins with. */
export function createMemoryStore(texts = new Map<string, string>()): KeyValueStore {
  return storeOver({
    getItem: key => texts.get(key),
    setItem: (key, text) => texts.set(key, text),
    removeItem: key => texts.delete(key),
    keys: () => [...texts.keys()],
  });
}

/** Keeps in memory what the store refuses, as when the disk is full. */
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
