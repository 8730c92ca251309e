import type { Cache, State } from 'swr';

import type { KeyValueStore } from '@/services/storage';

/** Where the store keeps the format of its entries. Keys with a dollar sign are never an answer's. */
const FORMAT_KEY = '$format';

/** `_l` is the page count of a paged list; the rest of a state tells how its fetch is doing. */
type Entry = State & { _l?: number };

const isBookkeeping = (key: string) => key.startsWith('$');

const toText = (key: string, { data, _l }: Entry) => {
  if (isBookkeeping(key)) return JSON.stringify({ data, _l });
  return data ? JSON.stringify(data) : '';
};

const toEntry = (key: string, text: string): Entry =>
  isBookkeeping(key) ? JSON.parse(text) : { data: JSON.parse(text) };

export type PersistentCache = Cache & {
  has(key: string): boolean;
  clear(): void;
  /** Called with the key of every entry whose value changed or went. */
  onChange: KeyValueStore['onChange'];
};

/**
 * The memory of the cached requests. Each entry is read from the store when it is first asked for
 * and written when its value changes, alone. Entries in another format than today's are dropped.
 */
export function createPersistentCache(
  store: KeyValueStore,
  format: string,
  onFailure: (error: unknown) => void,
): PersistentCache {
  const entries = new Map<string, Entry>();

  function write(key: string, text: string) {
    try {
      store.set(key, text);
      return true;
    } catch (error) {
      onFailure(error);
      return false;
    }
  }

  /** False where others have filled the disk; the next start finds no format then and begins anew. */
  function emptyStore() {
    store.clearAll();
    return write(FORMAT_KEY, format);
  }
  if (store.getString(FORMAT_KEY) !== format) emptyStore();

  function read(key: string): Entry | undefined {
    const text = store.getString(key);
    if (!text) return undefined;
    try {
      return toEntry(key, text);
    } catch (error) {
      onFailure(error);
      store.remove(key);
      return undefined;
    }
  }

  function get(key: string): Entry | undefined {
    const held = entries.get(key);
    if (held) return held;
    const entry = read(key);
    if (entry) entries.set(key, entry);
    return entry;
  }

  function set(key: string, entry: Entry) {
    const before = get(key);
    entries.set(key, entry);
    if (before?.data === entry.data && before?._l === entry._l) return;
    const text = toText(key, entry);
    // Most likely the store is full. What else it holds can be fetched again.
    if (!write(key, text) && emptyStore()) write(key, text);
  }

  return {
    get,
    // The type leaves the data open, as each key has its own.
    set: set as Cache['set'],
    delete(key) {
      entries.delete(key);
      store.remove(key);
    },
    has: key => get(key) !== undefined,
    keys: () =>
      new Set([...store.getAllKeys(), ...entries.keys()].filter(key => key !== FORMAT_KEY)).keys(),
    clear() {
      entries.clear();
      emptyStore();
    },
    onChange: store.onChange,
  };
}
