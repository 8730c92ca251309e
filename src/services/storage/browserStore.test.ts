import { openStore } from './openStore.web';

test('stores in a browser keep apart, whatever their keys look like', () => {
  const texts: Record<string, string> = {};
  const hidden = { enumerable: false };
  Object.defineProperties(texts, {
    getItem: { ...hidden, value: (key: string) => texts[key] ?? null },
    setItem: { ...hidden, value: (key: string, text: string) => void (texts[key] = text) },
    removeItem: { ...hidden, value: (key: string) => delete texts[key] },
  });
  Object.assign(window, { localStorage: texts });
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
