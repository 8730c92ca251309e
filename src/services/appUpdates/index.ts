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

// A client that loads scripts from outside belongs here only with the check of their signature on.
export const appUpdates: AppUpdates = recording('appUpdates', {
  sync: async () => SyncStatus.UpToDate,
});
