export type { LruStore } from './lruStore';
export { createMemoryStore, type KeyValueStore, keepUnwritten } from './keyValueStore';
export { getPlainStore, openEncryptedStore } from './openEncryptedStore';
export { openLruStore } from './openLruStore';
export { onOtherTabsChange } from './otherTabs';
