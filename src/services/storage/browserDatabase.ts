const TABLE = 'records';

const settle = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** A browser's database with a single table, whose records are numbered. */
export function browserDatabase<Value>(name: string) {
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

    /** All of them land or none. */
    async write(records: Map<number, Value>) {
      const { transaction, table } = await begin('readwrite');
      records.forEach((value, number) => table.put(value, number));
      await new Promise((resolve, reject) => {
        transaction.oncomplete = resolve;
        transaction.onabort = () => reject(transaction.error);
        // So that it is written although the page may end now.
        transaction.commit();
      });
    },
  };
}
