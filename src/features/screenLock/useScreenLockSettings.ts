import { useCallback } from 'react';

import { useGetSettings, useSettings } from '@/core/settings';

import { requestPermission } from './requestPermission';

export function useScreenLockSettings() {
  const { settings, saveSettings } = useSettings();
  const getSettings = useGetSettings();

  const toggleScreenLock = useCallback(async () => {
    const isAllowed = await requestPermission();
    await saveSettings({ hasScreenLockEnabled: isAllowed && !getSettings().hasScreenLockEnabled });
  }, [getSettings, saveSettings]);

  return { isScreenLockEnabled: settings.hasScreenLockEnabled, toggleScreenLock };
}
