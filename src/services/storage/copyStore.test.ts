import { copyStore } from './copyStore';
import { createMemoryStore } from './keyValueStore';

const onFailure = jest.fn();
let texts: Map<string, string>;

const start = ({ format = '1', limit = 3 } = {}) =>
  copyStore(createMemoryStore(texts), { format, limit, onFailure });

beforeEach(() => {
  texts = new Map();
});

test('with too many copies, those used longest ago go, also if that was in an earlier run', () => {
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

test('copies in another format are gone, and the newer ones stay', () => {
  start().set('a', 'old');
  expect(start({ format: '2' }).getAllKeys()).toEqual([]);
  start({ format: '2' }).set('b', 'new');
  expect(start({ format: '2' }).getAllKeys()).toEqual(['b']);
});

test('a full store makes room for new copies, and one that takes nothing does no harm', () => {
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
