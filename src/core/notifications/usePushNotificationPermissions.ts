import { useCallback } from 'react';

import { useGetSettings, useSettings } from '@/core/settings';
import { android } from '@/lib/config';
import { permissions } from '@/services/permissions';

import { cancelLocalNotifications } from './localNotifications';
import {
  requestPushNotificationPermissions,
  useCheckNotificationsPermissionsOnRestart,
} from './permission';

const goToNotificationSettings = () => permissions.openSettings();

function disableNotifications() {
  cancelLocalNotifications();
  goToNotificationSettings();
}

/** Whether the user allows notifications, and the way to ask them. */
export function usePushNotificationPermissions() {
  const { settings, saveSettings } = useSettings();
  const getSettings = useGetSettings();
  useCheckNotificationsPermissionsOnRestart();

  /** The system asks only once; after that its settings are the way. True when this call brought the permission. */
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

  return {
    hasNotifications: android() || settings.notificationsPermissionsAccepted,
    requestPermissions,
    disableNotifications,
    notificationsPermissionsRequested: settings.notificationsPermissionsRequested,
  };
}
