import { Platform } from 'react-native';

import { appUpdates, SyncStatus, storeUpdate } from '@/services/appUpdates';

import { checkForAppUpdates } from './checkForAppUpdates';

const build = globalThis as { __DEV__?: boolean };
afterEach(() => {
  build.__DEV__ = true;
});

test.each([
  ['android', false, SyncStatus.UpToDate, 1],
  ['android', true, SyncStatus.UpToDate, 0],
  ['ios', false, SyncStatus.UpToDate, 0],
  ['android', false, SyncStatus.UpdateInstalled, 0],
] as const)(
  'asks the store for an update only on Android, in an up-to-date build for users (%s, %s, %s)',
  async (os, isDevelopment, status, updates) => {
    jest.replaceProperty(Platform, 'OS', os);
    build.__DEV__ = isDevelopment;
    jest.spyOn(appUpdates, 'sync').mockResolvedValue(status);
    const other = { isFlexibleUpdateAllowed: true };
    jest.spyOn(storeUpdate, 'check').mockResolvedValue({ shouldUpdate: true, other });
    const update = jest.spyOn(storeUpdate, 'startFlexibleUpdate').mockRejectedValue('offline');
    update.mockClear();

    await checkForAppUpdates();
    await new Promise(setImmediate);
    expect(update).toHaveBeenCalledTimes(updates);
  },
);
