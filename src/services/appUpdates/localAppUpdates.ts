import { recording } from '../recording';

export enum SyncStatus {
  UpToDate = 'upToDate',
  UpdateInstalled = 'updateInstalled',
  UnknownError = 'unknownError',
}

/** Brings new scripts to an installed app, without its store. */
export interface AppUpdates {
  /** Looks for an update and installs it at once, which restarts the app. */
  sync(): Promise<SyncStatus>;
}

export const localAppUpdates: AppUpdates = recording('appUpdates', {
  sync: async () => SyncStatus.UpToDate,
});
