import { type AppUpdates, localAppUpdates } from './localAppUpdates';

export { SyncStatus, type AppUpdates } from './localAppUpdates';

// A client that loads scripts from outside belongs here only with the check of their signature on.
export const appUpdates: AppUpdates = localAppUpdates;
