import { useEffect } from 'react';

import { pushMessaging, type PushMessage } from '@/services/pushMessaging';

/** Hears of pushes that arrive while the app is in use, and of those that the user opened. */
export const useOneSignalNotifications = (
  handler: (push: PushMessage, isTapped: boolean) => void,
): void =>
  useEffect(() => {
    pushMessaging.onForegroundPush(push => handler(push, false));
    pushMessaging.onOpenedPush(push => handler(push, true));
    return () => pushMessaging.clearPushHandlers();
  }, [handler]);
