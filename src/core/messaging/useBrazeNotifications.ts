import { useEffect } from 'react';

import { useEffectEvent } from '@/lib/hooks';
import { customerMessaging, type CustomerPush } from '@/services/customerMessaging';

/** Hears of this service's pushes; its messages inside the app it draws by itself. */
export function useBrazeNotifications(handler: (push: CustomerPush, isTapped: boolean) => void) {
  const onPush = useEffectEvent(handler);
  useEffect(() => {
    const stopPushes = customerMessaging.onPush(push =>
      onPush(push, push.push_event_type === 'push_opened'),
    );
    const stopMessages = customerMessaging.showInAppMessages();
    return () => {
      stopPushes();
      stopMessages();
    };
  }, []);
}

/** The device's own notifications report this service's pushes as well. */
export const isBrazeForegroundNotification = ({ data }: { data?: { ab_uri?: unknown } }) =>
  Boolean(data?.ab_uri);
