import { openDatabase, type Change } from './database';

type Records = Record<string, unknown>;

interface Touched {
  records: Records;
  collection: string;
  id: string;
  /** The record as text, as it was before the change. */
  before: string | undefined;
}

/** An id may be any text, even the name of an inherited property. */
const withoutPrototype = (records: Records): Records =>
  Object.assign(Object.create(null) as Records, records);

/**
 * A store of plain records, in collections by id. Change them in place, inside `change`. It compares the
 * records that were read with their earlier state, and stores all that differ together.
 */
export async function openStore<State extends { [Collection in keyof State]: Records }>(
  path: string | undefined,
  empty: State,
) {
  const collections = new Map<string, Records>(
    Object.entries<Records>(empty).map(([name, records]) => [name, withoutPrototype(records)]),
  );
  let touched: Map<string, Touched> | undefined;

  const touch = (collection: string, records: Records, id: string | symbol) => {
    const key = `${collection}/${String(id)}`;
    if (!touched || typeof id === 'symbol' || touched.has(key)) return;
    touched.set(key, { collection, records, id, before: JSON.stringify(records[id]) });
  };

  /**
   * Notes which records are read. Each one is compared afterwards, so access records by id and
   * don't search through all of them.
   */
  const observed = (name: string, records: Records) =>
    new Proxy(records, {
      get(target, id) {
        touch(name, target, id);
        return Reflect.get(target, id) as unknown;
      },
      set(target, id, record) {
        touch(name, target, id);
        return Reflect.set(target, id, record);
      },
      deleteProperty(target, id) {
        touch(name, target, id);
        return Reflect.deleteProperty(target, id);
      },
    });

  const state = Object.fromEntries(
    [...collections].map(([name, records]) => [name, observed(name, records)]),
  ) as State;

  const database = await openDatabase(path);
  for (const [collection, id, record] of database.records()) {
    const records = collections.get(collection);
    if (records) records[id] = record;
  }

  const changesIn = (some: Iterable<Touched>): Change[] =>
    [...some]
      .filter(({ records, id, before }) => JSON.stringify(records[id]) !== before)
      .map(({ collection, records, id }) => [collection, id, records[id] ?? null]);

  const undo = ({ records, id, before }: Touched) => {
    if (before === undefined) delete records[id];
    else if (JSON.stringify(records[id]) !== before) records[id] = JSON.parse(before);
  };

  return {
    state,

    /**
     * Runs `work` and stores its changes, completely or not at all: when it throws, they are undone. It must
     * be synchronous, so that no other change can interleave.
     */
    change<Result>(work: () => Result): Result {
      if (touched) return work();
      const mine = (touched = new Map<string, Touched>());
      try {
        const result = work();
        if (result instanceof Promise) throw new Error('A change can wait for nothing');
        database.write(changesIn(mine.values()));
        return result;
      } catch (failure) {
        mine.forEach(undo);
        throw failure;
      } finally {
        touched = undefined;
      }
    },

    close: database.close,
  };
}

export type Store<State> = Omit<Awaited<ReturnType<typeof openStore>>, 'state'> & { state: State };
