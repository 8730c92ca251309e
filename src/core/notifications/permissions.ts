import { useCallback } from 'react';

import { analytics } from '@/core/analytics';
import { useOnRestart } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useGetSettings, useSettings } from '@/core/settings';
import { android } from '@/lib/config';
import { customerMessaging } from '@/services/customerMessaging';
import { permissions } from '@/services/permissions';

import { cancelLocalNotifications } from './localNotifications';

const goToNotificationSettings = () => permissions.openSettings();

function disableNotifications() {
  cancelLocalNotifications();
  goToNotificationSettings();
}

/** Whether the user allows notifications or could do so, and a function that asks for the permission. */
export function usePushNotificationPermissions() {
  const { settings, saveSettings } = useSettings();
  const getSettings = useGetSettings();
  useCheckNotificationsPermissionsOnRestart();

  /**
   * The system asks only once; after that, the user has to change it in the system's settings. Resolves to
   * true if this call got the permission.
   */
  const requestPermissions = useCallback(
    async (source: string) => {
      const { notificationsPermissionsAccepted, notificationsPermissionsRequested } = getSettings();
      if (notificationsPermissionsRequested) {
        if (!notificationsPermissionsAccepted) goToNotificationSettings();
        return false;
      }
      const isGranted = await requestPushNotificationPermissions(source);
      await saveSettings({
        notificationsPermissionsAccepted: isGranted,
        notificationsPermissionsRequested: true,
      });
      return isGranted;
    },
    [getSettings, saveSettings],
  );

  // On Android only the onboarding asks for the permission.
  const hasNotifications = android() || settings.notificationsPermissionsAccepted;
  return {
    hasNotifications,
    canEnable: permissions.canNotify() && !hasNotifications,
    requestPermissions,
    disableNotifications,
    notificationsPermissionsRequested: settings.notificationsPermissionsRequested,
  };
}

/** The user may have changed the permission in the system's settings. */
export function useCheckNotificationsPermissionsOnRestart() {
  const { saveSettings } = useSettings();
  useOnRestart(async () => {
    const { notificationsEnabled, hasPrompted } = await hasPushNotificationPermissions();
    await saveSettings({
      notificationsPermissionsAccepted: notificationsEnabled,
      notificationsPermissionsRequested: hasPrompted,
    });
  }, true);
}

/** Never fails: what can't be read counts as not allowed. `hasPrompted` means that there is nothing to ask for. */
export async function hasPushNotificationPermissions() {
  try {
    const status = await permissions.check('notifications');
    return { notificationsEnabled: status === 'granted', hasPrompted: status !== 'denied' };
  } catch (error) {
    logError(error, 'error checking notification permissions');
    return { notificationsEnabled: false, hasPrompted: false };
  }
}

/** `source` is the screen or control that asks. Resolves to whether the user agreed. */
export async function requestPushNotificationPermissions(source: string) {
  analytics.track('notifications_request', { source });
  const isGranted = (await permissions.request('notifications')) === 'granted';
  await customerMessaging.requestPushPermission({
    alert: true,
    sound: true,
    badge: false,
    provisional: false,
  });
  analytics.track('notifications_result', { source, granted: isGranted ? 1 : 0 });
  return isGranted;
}
