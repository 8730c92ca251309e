import 'fake-indexeddb/auto';

import { sleep } from '@/lib/utils';

import { createLruStore } from './lruStore';
import { openLargeStore } from './openLargeStore.web';
import { openStore } from './openStore.web';

jest.mock('./openStore', () => jest.requireActual('./openStore.web'));

const onFailure = jest.fn();

/** The content of `localStorage`. */
let small: Record<string, string>;

beforeEach(() => {
  small = {};
  const hidden = { enumerable: false };
  Object.defineProperties(small, {
    getItem: { ...hidden, value: (key: string) => small[key] ?? null },
    setItem: { ...hidden, value: (key: string, text: string) => void (small[key] = text) },
    removeItem: { ...hidden, value: (key: string) => delete small[key] },
  });
  Object.assign(window, { localStorage: small });
});

test('stores in a browser are separate, whatever their ids and keys', () => {
  const [one, other] = [openStore('one'), openStore('other')];
  const changes: string[] = [];
  const stop = one.onChange(key => changes.push(key));

  one.set('@0,"back\\slash",', '1');
  other.set('a', '2');
  one.clearAll();
  stop();
  one.set('b', '3');
  expect([one.getAllKeys(), other.getAllKeys()]).toEqual([['b'], ['a']]);
  expect(changes).toEqual(['@0,"back\\slash",', '@0,"back\\slash",']);
});

describe('a large store', () => {
  const open = (id: string) => openLargeStore(id, undefined, onFailure);
  const readTexts = async (id: string) => {
    const store = open(id);
    await store.reading;
    return Object.fromEntries(store.getAllKeys().map(key => [key, store.getString(key)]));
  };

  test('keeps its data after a restart, and leaves `localStorage` free for settings', async () => {
    small['replies/left by an older version'] = 'long';
    const store = open('replies');
    expect(store.reading).toBeUndefined();
    store.set('a', '1');
    store.set('b', '2');
    store.remove('a');
    await sleep(20);
    store.set('c', '3');
    await sleep(20);
    expect(await readTexts('replies')).toEqual({ b: '2', c: '3' });
    expect(Object.keys(small)).toHaveLength(1);
  });

  test('keeps changes that are made while it is being read', async () => {
    const before = open('late');
    ['a', 'b', 'c'].forEach(key => before.set(key, 'old'));
    await sleep(20);
    const store = open('late');
    store.set('a', 'new');
    store.remove('b');
    expect(store.getAllKeys()).toEqual(['a']);
    await store.reading;
    await sleep(20);
    expect(await readTexts('late')).toEqual({ a: 'new', c: 'old' });
  });

  test('never returns cleared data, even if the page closes before the database is cleared', async () => {
    const store = open('cleared');
    store.set('a', 'of the first user');
    await sleep(20);
    const stored = { ...small };
    store.clearAll();
    // Simulates that the page closes here: `localStorage` is cleared, but the database isn't yet.
    expect(await readTexts('cleared')).toEqual({});

    // Another tab still writes the first user's data for a while.
    await sleep(20);
    const ofNextUser = open('cleared');
    ofNextUser.clearAll();
    ofNextUser.set('b', 'of the next user');
    await sleep(20);
    store.set('c', 'late');
    await sleep(20);
    expect(await readTexts('cleared')).toEqual({ b: 'of the next user' });

    // `localStorage` belongs to another edition than the database.
    Object.assign(small, stored);
    expect(await readTexts('cleared')).toEqual({});
  });

  test('deletes entries in an older format, but not those written while it is being read', async () => {
    const start = (format: string) =>
      createLruStore(open('copies'), { format, limit: 9, onFailure });
    start('1').set('a', 'old');
    await sleep(20);
    const store = start('2');
    store.set('b', 'new');
    await store.reading;
    expect(store.getAllKeys()).toEqual(['b']);
  });

  test('keeps everything in memory if the browser refuses to store it', async () => {
    jest.spyOn(indexedDB, 'open').mockImplementation(() => {
      throw new Error('SecurityError');
    });
    const store = open('refused');
    store.set('a', '1');
    await sleep(5);
    store.set('b', '2');
    await sleep(5);
    expect(store.getAllKeys().sort()).toEqual(['a', 'b']);
    expect(onFailure).toHaveBeenCalledTimes(1);
  });
});
