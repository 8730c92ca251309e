/** A synchronous store for texts. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): void;
  contains(key: string): boolean;
  getAllKeys(): string[];
  clearAll(): void;
  /** Calls back after every write and removal, with the key. Returns a function that unsubscribes. */
  onChange(callback: (key: string) => void): () => void;
}

/** Has room for far more than settings need. */
export interface LargeStore extends KeyValueStore {
  /**
   * Set while the data of earlier runs is still being loaded. Until then the store is incomplete. Values
   * written in the meantime are kept. Never rejects.
   */
  readonly reading?: Promise<void>;
}

interface Texts {
  getItem(key: string): string | null | undefined;
  setItem(key: string, text: string): unknown;
  removeItem(key: string): unknown;
  keys(): string[];
}

/** Creates a store on top of anything that holds texts. */
export function storeOver(texts: Texts): KeyValueStore {
  const listeners = new Set<(key: string) => void>();
  const notify = (key: string) => listeners.forEach(listener => listener(key));
  const remove = (key: string) => {
    texts.removeItem(key);
    notify(key);
  };
  return {
    getString: key => texts.getItem(key) ?? undefined,
    set(key, text) {
      texts.setItem(key, text);
      notify(key);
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

/** A store that is lost when the app ends. `texts` is its initial content. */
export function createMemoryStore(texts = new Map<string, string>()): KeyValueStore {
  return storeOver({
    getItem: key => texts.get(key),
    setItem: (key, text) => texts.set(key, text),
    removeItem: key => texts.delete(key),
    keys: () => [...texts.keys()],
  });
}

/** Keeps values in memory if they can't be written, for example because the disk is full. */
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
