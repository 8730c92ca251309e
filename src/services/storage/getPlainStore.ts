import type { KeyValueStore } from './keyValueStore';
import { openStore } from './openStore';

let plainStore: KeyValueStore | undefined;

/** The one store without encryption, for nothing that is private. */
export const getPlainStore = () => (plainStore ??= openStore('twained-plain-storage'));
