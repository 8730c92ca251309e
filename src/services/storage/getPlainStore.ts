import { createMMKV } from 'react-native-mmkv';
import { fromMmkv } from './fromMmkv';
import type { KeyValueStore } from './keyValueStore';

let plainStore: KeyValueStore | undefined;

/** The one store without encryption, for nothing that is private. */
export const getPlainStore = () =>
  (plainStore ??= fromMmkv(createMMKV({ id: 'twained-plain-storage' })));
