import { localStoreUpdate } from './localStoreUpdate';
import type { StoreUpdate } from './storeUpdate';

export type { StoreAnswer, StoreUpdate } from './storeUpdate';

export const storeUpdate: StoreUpdate = localStoreUpdate;
