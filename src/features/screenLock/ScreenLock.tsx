import { useCallback } from 'react';

import { Container, IconButton, Label, Toolbar } from '@/components';
import { useGetSettings, useSettings } from '@/core/settings';
import { Colors } from '@/core/theme';
import { ios } from '@/lib/config';
import { useScreenNavigation } from '@/navigation/routes';
import { permissions } from '@/services/permissions';

import { isOwner } from './isOwner';

/** On iOS, Face ID needs a permission. Users who refuse it can still use the device's passcode. */
async function requestPermission() {
  if (!ios()) return true;
  const status = await permissions.check('faceId');
  // The system asks when Face ID is first used, so use it now.
  if (status === 'unavailable') return isOwner();
  return status !== 'denied' || (await permissions.request('faceId')) === 'granted';
}

function useScreenLockSettings() {
  const { settings, saveSettings } = useSettings();
  const getSettings = useGetSettings();

  const toggleScreenLock = useCallback(async () => {
    const isWanted = !getSettings().hasScreenLockEnabled;
    await saveSettings({ hasScreenLockEnabled: isWanted && (await requestPermission()) });
  }, [getSettings, saveSettings]);

  return { isScreenLockEnabled: settings.hasScreenLockEnabled, toggleScreenLock };
}

/** The settings screen of the lock. */
export function ScreenLock() {
  const { dismiss } = useScreenNavigation();
  const { isScreenLockEnabled, toggleScreenLock } = useScreenLockSettings();
  return (
    <Container fill>
      <Toolbar tr="settings.screen_lock_title" back={dismiss} inline="mb:30" />
      <IconButton
        onlyBottom
        tr="settings.screen_lock_toggler"
        toggle={{
          toggled: isScreenLockEnabled,
          onToggle: toggleScreenLock,
          color: Colors.secondaryColor,
        }}
        inline="mb:8"
      />
      <Label
        caption2
        tr="settings.screen_lock_warning"
        color={Colors.textColorLightest}
        inline="ph:20"
      />
    </Container>
  );
}
