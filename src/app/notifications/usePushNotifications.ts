import { useEffect } from 'react';

import {
  hasPushNotificationPermissions,
  initRNPushNotification,
  useCheckNotificationsPermissionsOnRestart,
} from '@/core/notifications';
import { useEffectEvent } from '@/lib/hooks';

import { useOnLocalNotificaton } from './useOnLocalNotificaton';
import { useOnPushNotificationToken } from './useOnPushNotificationToken';
import { useRemoteNotifications } from './useRemoteNotifications';

/** Everything that can notify a signed-in user, and where it leads. */
export function usePushNotifications() {
  useCheckNotificationsPermissionsOnRestart();
  const { updateToken } = useOnPushNotificationToken();
  useRemoteNotifications();
  const onNotification = useEffectEvent(useOnLocalNotificaton());

  useEffect(() => {
    let isCurrent = true;
    let stop: (() => void) | undefined;
    hasPushNotificationPermissions().then(({ notificationsEnabled }) => {
      if (!isCurrent) return;
      stop = initRNPushNotification({
        onNotification: notification => onNotification(notification),
        onToken: token => {
          if (token) updateToken(token);
        },
        // The app asks by itself, at a better moment.
        requestPermissions: notificationsEnabled,
      });
    });
    return () => {
      isCurrent = false;
      stop?.();
    };
  }, [updateToken]);
}
