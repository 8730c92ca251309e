export { createMemoryStore } from './createMemoryStore';
export { getPlainStore } from './getPlainStore';
export type { KeyValueStore } from './keyValueStore';
export { openEncryptedStore } from './openEncryptedStore';
export { keepUnwritten } from './keepUnwritten';
