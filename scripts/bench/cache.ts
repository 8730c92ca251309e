import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import { performance } from 'node:perf_hooks';

import { createPersistentCache } from '../../src/core/cache/persistentCache';
import { type KeyValueStore, storeOver } from '../../src/services/storage/keyValueStore';
import { createLruStore } from '../../src/services/storage/lruStore';

const CHANGES = 200;

const question = (index: number) => ({
  id: `cquestion${index}`,
  question: `What did you learn about us this year? (${index})`,
  image: { url: `https://pictures.example/${index}.jpg` },
  topics: [{ name: 'Communication', invariantName: 'communication' }],
  hint: 'Think of a day on which the two of you laughed until it hurt. '.repeat(3),
  messages: [0, 1].map(from => ({
    text: 'That we talk more when we cook together, and that this is no accident. '.repeat(3),
    fromUser: from === 0,
    date: '2027-01-01T08:00:00.000Z',
    edited: false,
    viewed: true,
  })),
});

/** Encrypts like the store on phones: each text separately, with a key of 32 bytes. */
function encryptedStore(): KeyValueStore {
  const [key, start] = [randomBytes(32), randomBytes(16)];
  const texts = new Map<string, Buffer>();
  return storeOver({
    getItem(name) {
      const secret = texts.get(name);
      return secret && createDecipheriv('aes-256-cfb', key, start).update(secret).toString('utf8');
    },
    setItem: (name, text) =>
      texts.set(name, createCipheriv('aes-256-cfb', key, start).update(text, 'utf8')),
    removeItem: name => texts.delete(name),
    keys: () => [...texts.keys()],
  });
}

/**
 * Measures how many milliseconds a start with this many cached replies takes, and a change to one of them.
 */
export function benchCache(entries: number) {
  const store = encryptedStore();
  const onFailure = (error: unknown) => {
    throw error;
  };
  const start = () =>
    createPersistentCache(
      createLruStore(store, { format: '1', limit: entries, onFailure }),
      onFailure,
    );
  const keys = Array.from({ length: entries }, (_, index) => `/conversations/question/${index}`);
  const before = start();
  keys.forEach((key, index) => before.set(key, { data: question(index) }));

  const startedAt = performance.now();
  const cache = start();
  keys.forEach(key => cache.get(key));
  const readAt = performance.now();
  for (let change = 0; change < CHANGES; change += 1) {
    cache.set(keys[change % entries]!, { data: question(change + CHANGES) });
  }
  return {
    readBackMs: readAt - startedAt,
    changeMs: (performance.now() - readAt) / CHANGES,
  };
}
