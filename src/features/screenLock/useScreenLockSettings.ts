import { useCallback } from 'react';

import { useGetSettings, useSettings } from '@/core/settings';

import { requestPermission } from './requestPermission';

export function useScreenLockSettings() {
  const { settings, saveSettings } = useSettings();
  const getSettings = useGetSettings();

  const toggleScreenLock = useCallback(async () => {
    const isWanted = !getSettings().hasScreenLockEnabled;
    await saveSettings({ hasScreenLockEnabled: isWanted && (await requestPermission()) });
  }, [getSettings, saveSettings]);

  return { isScreenLockEnabled: settings.hasScreenLockEnabled, toggleScreenLock };
}
