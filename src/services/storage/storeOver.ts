import type { KeyValueStore } from './keyValueStore';

export interface Texts {
  getItem(key: string): string | null | undefined;
  setItem(key: string, text: string): unknown;
  removeItem(key: string): unknown;
  keys(): string[];
}

/** Makes a store of anything that holds texts. */
export function storeOver(texts: Texts): KeyValueStore {
  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => listeners.forEach(listener => listener(key));
  const remove = (key: string) => {
    texts.removeItem(key);
    tell(key);
  };
  return {
    getString: key => texts.getItem(key) ?? undefined,
    set(key, text) {
      texts.setItem(key, text);
      tell(key);
    },
    remove,
    contains: key => typeof texts.getItem(key) === 'string',
    getAllKeys: texts.keys,
    clearAll: () => texts.keys().forEach(remove),
    onChange(callback) {
      listeners.add(callback);
      return () => void listeners.delete(callback);
    },
  };
}
