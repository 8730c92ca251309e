import type { LargeStore } from './keyValueStore';

/** Keys of the store's own records, which no entry may use. */
const FORMAT = '$format';
const ORDER = '$order';

const isEntry = (key: string) => key !== FORMAT && key !== ORDER;

export interface LruStore extends LargeStore {
  /** Reads an entry without marking it as used. */
  peek(key: string): string | undefined;
  /** Marks an entry as used that the caller already has in memory. */
  use(key: string): void;
  /** Stores the order of use for the next run. */
  keepOrder(): void;
}

export interface LruOptions {
  /** Change it whenever the format of the entries changes. Entries of older versions are then deleted. */
  format: string;
  /** The number of entries. Beyond it, the least recently used ones are deleted. */
  limit: number;
  onFailure(error: unknown): void;
}

/**
 * A persistent LRU cache for the service's data. Any entry can be deleted, as it can be fetched again. So a
 * full store makes room for new entries, and writes never throw.
 */
export function createLruStore(
  store: LargeStore,
  { format, limit, onFailure }: LruOptions,
): LruStore {
  /** The keys, least recently used first. Until `isOrderLoaded` these are only the keys used in this run. */
  const used = new Set<string>();
  let isOrderLoaded = false;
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

  function loadOrder() {
    if (isOrderLoaded || reading) return;
    isOrderLoaded = true;
    const order = store.getString(ORDER)?.split('\n') ?? [];
    const places = new Map(order.map((key, place) => [key, place]));
    const placeOf = (key: string) => places.get(key) ?? places.size;
    const found = store.getAllKeys().filter(key => isEntry(key) && !used.has(key));
    found.sort((a, b) => placeOf(a) - placeOf(b));
    [...found, ...used].forEach(touch);
  }

  function write(key: string, text: string) {
    // While older entries are still being read, their format must be kept.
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

  function writeMakingRoom(key: string, text: string) {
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
      if (!isOrderLoaded || used.has(key)) touch(key);
    },
    getString(key) {
      const text = store.getString(key);
      if (text !== undefined) touch(key);
      return text;
    },
    set(key, text) {
      writeMakingRoom(key, text);
      touch(key);
      loadOrder();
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
    getAllKeys: () => store.getAllKeys().filter(isEntry),
    clearAll,
    keepOrder() {
      loadOrder();
      if (isOrderLoaded && used.size) writeMakingRoom(ORDER, [...used].join('\n'));
    },
    get reading() {
      return reading;
    },
  };
}
