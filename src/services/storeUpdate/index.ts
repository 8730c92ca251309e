import { recording } from '../recording';

export interface StoreAnswer {
  shouldUpdate: boolean;
  /** The store can load the update while the app is in use. */
  other: { isFlexibleUpdateAllowed: boolean };
}

/** A newer version of the app in Android's store. */
export interface StoreUpdate {
  check(): Promise<StoreAnswer>;
  startFlexibleUpdate(): Promise<void>;
}

export const storeUpdate: StoreUpdate = recording('storeUpdate', {
  check: async () => ({ shouldUpdate: false, other: { isFlexibleUpdateAllowed: false } }),
  async startFlexibleUpdate() {},
});
