import type { Cache, State } from 'swr';

import type { CopyStore } from '@/services/storage';

/** `_l` is the page count of a paged list; the rest of a state tells how its fetch is doing. */
type Entry = State & { _l?: number };

const isBookkeeping = (key: string) => key.startsWith('$');

const toText = (key: string, { data, _l }: Entry) => {
  if (isBookkeeping(key)) return JSON.stringify({ data, _l });
  return data ? JSON.stringify(data) : '';
};

const toEntry = (key: string, text: string): Entry =>
  isBookkeeping(key) ? JSON.parse(text) : { data: JSON.parse(text) };

export type PersistentCache = Cache &
  Pick<CopyStore, 'onChange' | 'reading'> & {
    has(key: string): boolean;
    /** Looks at an entry that nobody is shown: it counts no more as used than before. */
    peek: Cache['get'];
    clear(): void;
    /** Empties the store alone, also of what hasn't been read yet. */
    clearStore(): void;
  };

/**
 * The memory of the cached requests. Each entry is read from the store when it is first asked for
 * and written when its value changes, alone.
 */
export function createPersistentCache(
  store: CopyStore,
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

  return {
    get,
    peek,
    // The type leaves the data open, as each key has its own.
    set: ((key: string, entry: Entry) => {
      const before = peek(key);
      entries.set(key, entry);
      if (before?.data === entry.data && before?._l === entry._l) return;
      store.set(key, toText(key, entry));
    }) as Cache['set'],
    delete(key) {
      entries.delete(key);
      store.remove(key);
    },
    has: key => peek(key) !== undefined,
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
