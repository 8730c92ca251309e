export { deleteMMKV as deleteStore } from 'react-native-mmkv';
export { getPlainStore } from './getPlainStore';
export type { KeyValueStore } from './keyValueStore';
export { openEncryptedStore } from './openEncryptedStore';
