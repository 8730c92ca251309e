export type { CopyStore } from './copyStore';
export { createMemoryStore, type KeyValueStore, keepUnwritten } from './keyValueStore';
export { getPlainStore, openEncryptedStore } from './openEncryptedStore';
export { openCopyStore } from './openCopyStore';
export { onOtherTabsChange } from './otherTabs';
