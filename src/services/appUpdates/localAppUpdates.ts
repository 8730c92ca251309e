import { recording } from '../recording';
import { SyncStatus, type AppUpdates } from './appUpdates';

export const localAppUpdates: AppUpdates = recording('appUpdates', {
  sync: async () => SyncStatus.UpToDate,
});
