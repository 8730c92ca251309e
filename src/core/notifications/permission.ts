import { analytics } from '@/core/analytics';
import { useOnRestart } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useSettings } from '@/core/settings';
import { customerMessaging } from '@/services/customerMessaging';
import { permissions } from '@/services/permissions';

/** The user may have changed the permission in the settings of the system meanwhile. */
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

/** Never fails: what can't be read counts as not allowed. */
export async function hasPushNotificationPermissions() {
  try {
    const status = await permissions.check('notifications');
    const notificationsEnabled = status === 'granted';
    return { notificationsEnabled, hasPrompted: notificationsEnabled || status === 'blocked' };
  } catch (error) {
    logError(error, 'error checking notification permissions');
    return { notificationsEnabled: false, hasPrompted: false };
  }
}

/** `source` names the screen or control that asks. True when the user allowed it. */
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
