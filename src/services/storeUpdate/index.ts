import { localStoreUpdate, type StoreUpdate } from './localStoreUpdate';

export type { StoreAnswer, StoreUpdate } from './localStoreUpdate';

export const storeUpdate: StoreUpdate = localStoreUpdate;
