import { recording } from '../recording';
import type { StoreUpdate } from './storeUpdate';

export const localStoreUpdate: StoreUpdate = recording('storeUpdate', {
  check: async () => ({ shouldUpdate: false, other: { isFlexibleUpdateAllowed: false } }),
  async startFlexibleUpdate() {},
});
