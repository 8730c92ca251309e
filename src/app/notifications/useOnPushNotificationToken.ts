import { useCallback } from 'react';

import { registerDevice } from '@/core/notifications';
import { setPushToken } from '@/core/outsideServices';
import { useSettings } from '@/core/settings';

/** Hands the address of this device to everyone who sends pushes. */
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
