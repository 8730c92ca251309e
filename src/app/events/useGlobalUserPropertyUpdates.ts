import { useOnRestart, useSkipFirstRenderEffect } from '@/core/hooks';
import { logError } from '@/core/logging';
import { hasPushNotificationPermissions } from '@/core/notifications';
import { updateUserProperties } from '@/core/outsideServices';
import { useCurrentPairing } from '@/core/profile';

const update = (properties: Parameters<typeof updateUserProperties>[0]) =>
  updateUserProperties(properties).catch(error =>
    logError(error, 'Could not update the user properties'),
  );

/** Keeps what can change behind the app's back current in the outside services. */
export function useGlobalUserPropertyUpdates() {
  const { isTwained, coupleId } = useCurrentPairing();
  useSkipFirstRenderEffect(() => {
    update({ twained: isTwained ? 'twained' : 'untwained', coupleId });
  }, [isTwained]);

  useOnRestart(async () => {
    const { notificationsEnabled } = await hasPushNotificationPermissions();
    update({ hasPush: String(notificationsEnabled) });
  });
}
