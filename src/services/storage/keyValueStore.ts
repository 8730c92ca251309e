/** Texts under keys, read and written at once. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): void;
  contains(key: string): boolean;
  getAllKeys(): string[];
  clearAll(): void;
  /** Called with the key of every write and removal; returns what ends the subscription. */
  onChange(callback: (key: string) => void): () => void;
}
