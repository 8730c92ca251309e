import { useOnRestart } from '@/core/hooks';
import { useSettings } from '@/core/settings';

import { hasPushNotificationPermissions } from './permission';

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
