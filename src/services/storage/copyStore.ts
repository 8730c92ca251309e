import type { LargeStore } from './keyValueStore';

/** Keys of the store's own records, which no copy has. */
const FORMAT = '$format';
const ORDER = '$order';

const isCopy = (key: string) => key !== FORMAT && key !== ORDER;

export interface CopyStore extends LargeStore {
  /** Reads a copy without counting it as used. */
  peek(key: string): string | undefined;
  /** Marks a copy as used that the caller has in memory. */
  use(key: string): void;
  /** Tells the next run what was used last. */
  keepOrder(): void;
}

export interface CopyOptions {
  /** To be changed when the copies change their form: what older versions kept is then dropped. */
  format: string;
  /** With more copies than that, the least recently used ones go. */
  limit: number;
  onFailure(error: unknown): void;
}

/**
 * Keeps copies of what a service has. Each of them may go, since it can be fetched again: so a full
 * store makes room for new ones, and no write ever throws.
 */
export function copyStore(store: LargeStore, { format, limit, onFailure }: CopyOptions): CopyStore {
  /** The least recently used come first. Until all are counted, it has those of this run only. */
  const used = new Set<string>();
  let isCounted = false;
  let hasFormat = false;

  function touch(key: string) {
    used.delete(key);
    used.add(key);
  }

  function dropOtherFormats() {
    hasFormat = store.getString(FORMAT) === format;
    if (hasFormat) return;
    const older = store.getAllKeys().filter(key => !used.has(key));
    older.forEach(store.remove);
  }
  let reading = store.reading?.then(() => {
    reading = undefined;
    dropOtherFormats();
  });
  if (!reading) dropOtherFormats();

  function countAll() {
    if (isCounted || reading) return;
    isCounted = true;
    const order = store.getString(ORDER)?.split('\n') ?? [];
    const places = new Map(order.map((key, place) => [key, place]));
    const placeOf = (key: string) => places.get(key) ?? places.size;
    const found = store.getAllKeys().filter(key => isCopy(key) && !used.has(key));
    found.sort((a, b) => placeOf(a) - placeOf(b));
    [...found, ...used].forEach(touch);
  }

  function write(key: string, text: string) {
    // While older copies are still being read, their own format has to stay.
    if (!hasFormat && !reading) {
      store.set(FORMAT, format);
      hasFormat = true;
    }
    store.set(key, text);
  }

  function clearAll() {
    store.clearAll();
    used.clear();
    hasFormat = false;
  }

  function writeAnyhow(key: string, text: string) {
    try {
      write(key, text);
    } catch (error) {
      onFailure(error);
      clearAll();
      try {
        write(key, text);
      } catch {
        // Other apps have filled the disk.
      }
    }
  }

  return {
    ...store,
    peek: store.getString,
    use(key) {
      if (!isCounted || used.has(key)) touch(key);
    },
    getString(key) {
      const text = store.getString(key);
      if (text !== undefined) touch(key);
      return text;
    },
    set(key, text) {
      writeAnyhow(key, text);
      touch(key);
      countAll();
      for (const oldest of used) {
        if (used.size <= limit) break;
        used.delete(oldest);
        store.remove(oldest);
      }
    },
    remove(key) {
      used.delete(key);
      store.remove(key);
    },
    getAllKeys: () => store.getAllKeys().filter(isCopy),
    clearAll,
    keepOrder() {
      countAll();
      if (isCounted && used.size) writeAnyhow(ORDER, [...used].join('\n'));
    },
    get reading() {
      return reading;
    },
  };
}
