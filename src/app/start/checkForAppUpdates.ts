import { logError } from '@/core/logging';
import { android, dev } from '@/lib/config';
import { promiseTimeout } from '@/lib/utils';
import { appUpdates, SyncStatus, storeUpdate } from '@/services/appUpdates';

const MAX_WAIT_MS = 4000;

async function checkStore() {
  try {
    const { shouldUpdate, other } = await storeUpdate.check();
    if (shouldUpdate && other.isFlexibleUpdateAllowed) await storeUpdate.startFlexibleUpdate();
  } catch {
    // The store offers its update by itself, a little later.
  }
}

/** Never fails, and never keeps the app waiting for long. */
export async function checkForAppUpdates() {
  try {
    const status = await promiseTimeout(
      appUpdates.sync(MAX_WAIT_MS),
      SyncStatus.UnknownError,
      'codePushSync',
      MAX_WAIT_MS,
    );
    if (status === SyncStatus.UpToDate && android() && !dev()) checkStore();
  } catch (error) {
    logError(error, 'Could not load CodePush');
  }
}
