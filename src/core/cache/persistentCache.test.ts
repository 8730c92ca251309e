import { createMemoryStore, type KeyValueStore } from '@/services/storage';

import { createPersistentCache } from './persistentCache';

const onFailure = jest.fn();
let texts: Map<string, string>;
let store: KeyValueStore;
let written: string[];

const start = (format = '1') => createPersistentCache(store, format, onFailure);

beforeEach(() => {
  texts = new Map();
  store = createMemoryStore(texts);
  start();
  written = [];
  store.onChange(key => written.push(key));
});

test('an answer is there after a restart, and only what changed was written', () => {
  const cache = start();
  const data = [{ id: 'q1' }];
  cache.set('/today', { isValidating: true });
  cache.set('/today', { data, isValidating: true });
  cache.set('/today', { data, isValidating: false });
  cache.set('/summary', { data: null });
  expect(written).toEqual(['/today', '/summary']);

  const restarted = start();
  expect(restarted.get('/today')).toEqual({ data });
  expect(restarted.get('/today')).toBe(restarted.get('/today'));
  expect(restarted.get('/summary')?.data).toBeUndefined();
  expect([...restarted.keys()]).toEqual(['/today', '/summary']);
});

test("answers in another format, and those that can't be read, are gone", () => {
  start().set('/today', { data: 1 });
  expect(start('2').get('/today')).toBeUndefined();
  expect([...start('2').keys()]).toEqual([]);

  texts.set('/today', '[{"id');
  expect(start('2').get('/today')).toBeUndefined();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(texts.has('/today')).toBe(false);
});

test('a full store makes room for new answers', () => {
  const cache = start();
  cache.set('/old', { data: 'old' });
  jest.spyOn(texts, 'set').mockImplementationOnce(() => {
    throw new Error('QuotaExceededError');
  });
  cache.set('/new', { data: 'new' });
  expect(cache.get('/old')?.data).toBe('old');
  expect([...start().keys()]).toEqual(['/new']);
});
