import { recording } from './recording';

export enum SyncStatus {
  UpToDate = 'upToDate',
  UpdateInstalled = 'updateInstalled',
  UnknownError = 'unknownError',
}

/** Updates the scripts of an installed app without the store. */
interface AppUpdates {
  /** Checks for an update and installs it, which restarts the app. */
  sync(): Promise<SyncStatus>;
}

// A real client has to check the signature of the scripts that it loads.
export const appUpdates: AppUpdates = recording('appUpdates', {
  sync: async () => SyncStatus.UpToDate,
});

interface StoreAnswer {
  shouldUpdate: boolean;
  /** The store can load the update while the app is in use. */
  other: { isFlexibleUpdateAllowed: boolean };
}

/** A newer version of the app in Android's store. */
interface StoreUpdate {
  check(): Promise<StoreAnswer>;
  startFlexibleUpdate(): Promise<void>;
}

export const storeUpdate: StoreUpdate = recording('storeUpdate', {
  check: async () => ({ shouldUpdate: false, other: { isFlexibleUpdateAllowed: false } }),
  async startFlexibleUpdate() {},
});
