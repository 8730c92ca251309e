import { hashCode } from '@/lib/utils';

import { type LargeStore, storeOver } from './keyValueStore';
import { openStore } from './openStore';

/** Browsers read a few records with many values much faster than many small records. */
const RECORDS = 64;

/**
 * A key in `localStorage`. Records in the database with a different edition are
 * invalid, such as those of a former user.
 */
const EDITION = '$edition';

interface Stored {
  edition: string;
  texts: Map<string, string>;
}

/**
 * `localStorage` is synchronous, but has space for only a few megabytes. So the data is in a database, which
 * is asynchronous, with a copy in memory. Changes are written immediately. Cleared data never comes back,
 * even if the page closes before the database was cleared.
 */
export function openLargeStore(
  id: string,
  _encryptionKey: string | undefined,
  onFailure: (error: unknown) => void,
): LargeStore {
  const small = openStore(id);
  const database = browserDatabase<Stored>(id);
  const records = Array.from({ length: RECORDS }, () => new Map<string, string>());
  const numberOf = (key: string) => Math.abs(hashCode(key)) % RECORDS;
  const recordOf = (key: string) => records[numberOf(key)]!;

  const unwritten = new Set<string>();
  let edition = small.getString(EDITION);

  async function read() {
    const expected = edition;
    try {
      const stored = await database.readAll();
      if (edition !== expected) return;
      for (const { texts } of stored.filter(record => record.edition === expected)) {
        const [first] = texts.keys();
        if (first === undefined) continue;
        const number = numberOf(first);
        const newer = [...unwritten].filter(key => numberOf(key) === number);
        for (const key of newer) texts.delete(key);
        for (const [key, text] of records[number]!) texts.set(key, text);
        records[number] = texts;
      }
    } catch (error) {
      onFailure(error);
    } finally {
      reading = undefined;
    }
  }
  let reading = edition ? read() : undefined;

  function beginEdition() {
    // Older versions stored everything in `localStorage`.
    small.clearAll();
    edition = `${Date.now()} ${Math.random()}`;
    small.set(EDITION, edition);
    return edition;
  }

  async function write() {
    // A new edition replaces all records.
    const numbers = edition ? [...unwritten].map(numberOf) : [...records.keys()];
    const current = edition ?? beginEdition();
    // Another tab has cleared the store, perhaps for another user, so this tab's data is out of date.
    if (small.getString(EDITION) !== current) return;
    unwritten.clear();
    await database.write(
      new Map(numbers.map(number => [number, { edition: current, texts: records[number]! }])),
    );
  }

  let isDue = false;
  let hasFailed = false;
  async function writeSoon() {
    if (isDue) return;
    isDue = true;
    // Records are written as a whole, so wait until all of them have been read.
    await reading;
    isDue = false;
    try {
      await write();
    } catch (error) {
      // Where storage is blocked every write fails; one report is enough.
      if (!hasFailed) onFailure(error);
      hasFailed = true;
    }
  }

  function change(key: string) {
    unwritten.add(key);
    void writeSoon();
  }

  const store = storeOver({
    getItem: key => recordOf(key).get(key),
    setItem(key, text) {
      recordOf(key).set(key, text);
      change(key);
    },
    removeItem(key) {
      recordOf(key).delete(key);
      change(key);
    },
    keys: () => records.flatMap(texts => [...texts.keys()]),
  });
  return {
    ...store,
    clearAll() {
      small.remove(EDITION);
      edition = undefined;
      store.clearAll();
    },
    get reading() {
      return reading;
    },
  };
}

const TABLE = 'records';

const settle = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** A browser's database with a single table, whose records are numbered. */
function browserDatabase<Value>(name: string) {
  let connection: Promise<IDBDatabase> | undefined;

  async function connect() {
    const request = indexedDB.open(name);
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    const database = await settle(request);
    // Safari closes it now and then.
    database.onclose = () => (connection = undefined);
    return database;
  }

  async function begin(mode: IDBTransactionMode) {
    connection ??= connect();
    try {
      const transaction = (await connection).transaction(TABLE, mode);
      return { transaction, table: transaction.objectStore(TABLE) };
    } catch (error) {
      connection = undefined;
      throw error;
    }
  }

  return {
    async readAll(): Promise<Value[]> {
      const { table } = await begin('readonly');
      return settle<Value[]>(table.getAll());
    },

    /** Writes all records or none. */
    async write(records: Map<number, Value>) {
      const { transaction, table } = await begin('readwrite');
      records.forEach((value, number) => table.put(value, number));
      await new Promise((resolve, reject) => {
        transaction.oncomplete = resolve;
        transaction.onabort = () => reject(transaction.error);
        // Starts the write at once, before the page can close.
        transaction.commit();
      });
    },
  };
}
