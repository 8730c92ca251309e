import { createMemoryStore, type KeyValueStore } from '@/services/storage';
import { createLruStore } from '@/services/storage/lruStore';

import { createPersistentCache } from './persistentCache';

const onFailure = jest.fn();
let texts: Map<string, string>;
let store: KeyValueStore;

const start = () =>
  createPersistentCache(createLruStore(store, { format: '1', limit: 9, onFailure }), onFailure);

beforeEach(() => {
  texts = new Map();
  store = createMemoryStore(texts);
});

test('keeps replies after a restart, and writes only those that have changed', () => {
  const cache = start();
  const data = [{ id: 'q1' }];
  const written: string[] = [];
  cache.onChange(key => written.push(key));
  cache.set('/today', { isValidating: true });
  cache.set('/today', { data, isValidating: true });
  cache.set('/today', { data, isValidating: false });
  cache.set('/summary', { data: null });
  expect(written.filter(key => !key.startsWith('$'))).toEqual(['/today', '/summary']);

  const restarted = start();
  expect(restarted.get('/today')).toEqual({ data });
  expect(restarted.get('/today')).toBe(restarted.get('/today'));
  expect(restarted.get('/summary')?.data).toBeUndefined();
  expect([...restarted.keys()]).toEqual(['/today', '/summary']);
});

test('deletes a reply that can’t be parsed', () => {
  start().set('/today', { data: 1 });
  texts.set('/today', '[{"id');
  expect(start().get('/today')).toBeUndefined();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(texts.has('/today')).toBe(false);
});
