export type { CopyStore } from './copyStore';
export { createMemoryStore } from './createMemoryStore';
export { getPlainStore } from './getPlainStore';
export type { KeyValueStore } from './keyValueStore';
export { openCopyStore } from './openCopyStore';
export { openEncryptedStore } from './openEncryptedStore';
export { keepUnwritten } from './keepUnwritten';
