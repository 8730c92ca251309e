import { logError } from '@/core/logging';
import { getPlainStore, type KeyValueStore } from '@/services/storage';

import { getSettingsStore } from './items';

function wipe(getStore: () => KeyValueStore) {
  try {
    getStore().clearAll();
    return true;
  } catch (error) {
    logError(error, 'Error clearing storage');
    return false;
  }
}

/** Wipes the settings and the plain store, each for itself; answers whether both are empty. */
export const clearSettings = async (): Promise<boolean> =>
  [getSettingsStore, getPlainStore].map(wipe).every(Boolean);
