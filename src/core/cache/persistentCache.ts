import type { Cache, State } from 'swr';

import type { LruStore } from '@/services/storage';

/** SWR's record of a key. Only `data` is stored on the device and, for paged lists, the page count `_l`. */
type Entry = State & { _l?: number };

/** SWR's own records, such as the array of all pages of a list. */
const isInternal = (key: string) => key.startsWith('$');

const toText = (key: string, { data, _l }: Entry) => {
  if (isInternal(key)) return JSON.stringify({ data, _l });
  return data ? JSON.stringify(data) : '';
};

const toEntry = (key: string, text: string): Entry =>
  isInternal(key) ? JSON.parse(text) : { data: JSON.parse(text) };

export type PersistentCache = Cache &
  Pick<LruStore, 'onChange' | 'reading'> & {
    has(key: string): boolean;
    /** Like `get`, but doesn't mark the entry as used. The least recently used entries are deleted first. */
    peek: Cache['get'];
    /** The keys with a running request. */
    fetchingKeys(): string[];
    /** Shortens the cached array of a paged list, and so the number of pages that are fetched next time. */
    limitPages(key: string, count: number): void;
    clear(): void;
    /** Clears the store on the device, but not the entries in memory. */
    clearStore(): void;
  };

/** The cache of all requests. Entries are read from the device when needed, and stored when their data changes. */
export function createPersistentCache(
  store: LruStore,
  onFailure: (error: unknown) => void,
): PersistentCache {
  const entries = new Map<string, Entry>();

  function read(key: string): Entry | undefined {
    const text = store.peek(key);
    if (!text) return undefined;
    try {
      return toEntry(key, text);
    } catch (error) {
      onFailure(error);
      store.remove(key);
      return undefined;
    }
  }

  function peek(key: string): Entry | undefined {
    const held = entries.get(key);
    if (held) return held;
    const entry = read(key);
    if (entry) entries.set(key, entry);
    return entry;
  }

  function get(key: string): Entry | undefined {
    const entry = peek(key);
    if (entry?.data !== undefined) store.use(key);
    return entry;
  }

  function set(key: string, entry: Entry) {
    const before = peek(key);
    entries.set(key, entry);
    if (before?.data === entry.data && before?._l === entry._l) return;
    store.set(key, toText(key, entry));
  }

  return {
    get,
    peek,
    // SWR's type is generic, as each key has its own type of data.
    set: set as Cache['set'],
    delete(key) {
      entries.delete(key);
      store.remove(key);
    },
    has: key => peek(key) !== undefined,
    fetchingKeys: () => [...entries.keys()].filter(key => entries.get(key)?.isValidating),
    limitPages(key, count) {
      const { data, ...entry } = peek(key) ?? {};
      if (Array.isArray(data) && data.length > count)
        set(key, { ...entry, data: data.slice(0, count), _l: count });
    },
    keys: () => new Set([...store.getAllKeys(), ...entries.keys()]).keys(),
    clear() {
      entries.clear();
      store.clearAll();
    },
    clearStore: store.clearAll,
    onChange: store.onChange,
    get reading() {
      return store.reading;
    },
  };
}
