/** The new value of a record, by collection and id; null if it was deleted. */
export type Change = [collection: string, id: string, record: unknown];

interface Database {
  records(): Iterable<Change>;
  /** Stores all of the changes or, when it throws, none. */
  write(changes: Change[]): void;
  close(): void;
}

/** An embedded database in a single file. Without a path nothing is kept. */
export async function openDatabase(path: string | undefined): Promise<Database> {
  if (!path) return { records: () => [], write() {}, close() {} };
  // Imported on demand, since the app's tests, which keep nothing, can't load it.
  const { open } = await import('lmdb');
  const options = {
    path,
    encoding: 'json',
    // With it, a write would return before the change is safe from a power cut.
    overlappingSync: false,
    permissionsMode: 0o600,
  } as const;
  const database = open<unknown, [string, string]>(options);
  return {
    *records() {
      for (const { key, value } of database.getRange()) yield [...key, value];
    },

    write(changes) {
      if (!changes.length) return;
      database.transactionSync(() => {
        for (const [collection, id, record] of changes)
          if (record === null) database.removeSync([collection, id]);
          else database.putSync([collection, id], record);
      });
    },

    close: () => void database.close(),
  };
}
