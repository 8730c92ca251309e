import { useCallback, useEffect } from 'react';

import {
  hasPushNotificationPermissions,
  initRNPushNotification,
  registerDevice,
  useCheckNotificationsPermissionsOnRestart,
} from '@/core/notifications';
import { setPushToken } from '@/core/outsideServices';
import { useSettings } from '@/core/settings';
import { useEffectEvent } from '@/lib/hooks';

import { useOnLocalNotificaton } from './useOnLocalNotificaton';
import { useRemoteNotifications } from './useRemoteNotifications';

/** Passes the push token to every service that sends pushes. */
export function useOnPushNotificationToken() {
  const { saveSettings } = useSettings();
  const updateToken = useCallback(
    (token: string) => {
      saveSettings({ lastKnownPushToken: token, lastKnownPushTokenSaved: Date.now() });
      registerDevice(token);
      setPushToken(token);
    },
    [saveSettings],
  );
  return { updateToken };
}

/** Handles everything that can notify a signed-in user. */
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
        // Don't ask for permission here; the app does so at a better moment.
        requestPermissions: notificationsEnabled,
      });
    });
    return () => {
      isCurrent = false;
      stop?.();
    };
  }, [updateToken]);
}
