import * as store from 'expo-in-app-updates';
import * as updates from 'expo-updates';

import { buildSettings } from '@/lib/config';

import {
  type AppUpdates,
  appUpdates as standIn,
  type StoreUpdate,
  SyncStatus,
} from './appUpdates.ts';

export { SyncStatus };

const signedScripts: AppUpdates = {
  async sync(limitMs) {
    if (!updates.isEnabled) return SyncStatus.UpToDate;
    const startedAt = Date.now();
    const { isAvailable, isRollBackToEmbedded } = await updates.checkForUpdateAsync();
    if (!isAvailable && !isRollBackToEmbedded) return SyncStatus.UpToDate;
    await updates.fetchUpdateAsync();
    if (Date.now() - startedAt < limitMs) await updates.reloadAsync();
    return SyncStatus.UpdateInstalled;
  },
};

/** Fails in an app that doesn't come from Google's store. */
export const storeUpdate: StoreUpdate = {
  async check() {
    const { updateAvailable, flexibleAllowed = false } = await store.checkForUpdate();
    return {
      shouldUpdate: updateAvailable,
      other: { isFlexibleUpdateAllowed: flexibleAllowed },
    };
  },
  startFlexibleUpdate: async () => void (await store.startUpdate(false)),
};

export const appUpdates = buildSettings.UPDATES_URL ? signedScripts : standIn;
