import { createMemoryStore } from './keyValueStore';
import { createLruStore } from './lruStore';

const onFailure = jest.fn();
let texts: Map<string, string>;

const start = ({ format = '1', limit = 3 } = {}) =>
  createLruStore(createMemoryStore(texts), { format, limit, onFailure });

beforeEach(() => {
  texts = new Map();
});

test('beyond the limit, the least recently used entries are deleted, even after a restart', () => {
  const first = start();
  ['a', 'b', 'c'].forEach(key => first.set(key, key));
  first.getString('a');
  first.peek('b');
  first.keepOrder();

  const second = start();
  second.use('c');
  second.set('d', 'd');
  expect(second.getAllKeys()).toEqual(['a', 'c', 'd']);
  second.set('e', 'e');
  expect(second.getAllKeys()).toEqual(['c', 'd', 'e']);
  second.set('d', 'changed');
  expect(second.getAllKeys()).toEqual(['c', 'd', 'e']);
});

test('entries in another format are deleted', () => {
  start().set('a', 'old');
  expect(start({ format: '2' }).getAllKeys()).toEqual([]);
  start({ format: '2' }).set('b', 'new');
  expect(start({ format: '2' }).getAllKeys()).toEqual(['b']);
});

test('a full store makes room for new entries, and one that refuses all writes never throws', () => {
  const store = start();
  store.set('a', 'a');
  const full = () => {
    throw new Error('QuotaExceededError');
  };
  const write = jest.spyOn(texts, 'set').mockImplementationOnce(full);
  store.set('b', 'b');
  expect(start().getAllKeys()).toEqual(['b']);
  write.mockImplementation(full);
  store.set('c', 'c');
  expect(start().getAllKeys()).toEqual([]);
});
