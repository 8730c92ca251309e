import { recording } from './recording';

export enum SyncStatus {
  UpToDate = 'upToDate',
  UpdateInstalled = 'updateInstalled',
  UnknownError = 'unknownError',
}

/** Updates the scripts of an installed app without the store. */
export interface AppUpdates {
  /**
   * Checks for an update. If it is loaded within the limit, it is installed at once, which restarts the app.
   * Otherwise it waits for the next start, because the app is in use by then.
   */
  sync(limitMs: number): Promise<SyncStatus>;
}

export const appUpdates: AppUpdates = recording('appUpdates', {
  sync: async () => SyncStatus.UpToDate,
});

interface StoreAnswer {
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
