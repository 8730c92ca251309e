import { useEffect } from 'react';

import { useEffectEvent } from '@/lib/hooks';
import { customerMessaging, type CustomerPush } from '@/services/customerMessaging';

/** Subscribes to this service's pushes, and lets it show its own in-app messages. */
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

/** The placeholder for a missing name. */
const NO_NAME = 'not set';

type SubscriptionType = Parameters<typeof customerMessaging.setPushSubscription>[0];

const setPushNotificationStatus = (type: SubscriptionType) =>
  customerMessaging.setPushSubscription(type);

const setEmail = (email: string) => customerMessaging.setEmail(email);

/** Passes on only the name and the e-mail address. */
function setUserProperty(key: string, value: unknown) {
  if (key === 'name' && value !== NO_NAME) customerMessaging.setFirstName(String(value));
  if (key === 'email') setEmail(String(value));
}

export const customerMessages = {
  init(notificationsEnabled: boolean) {
    if (notificationsEnabled) setPushNotificationStatus('optedin');
  },
  setUserId: (userId: string) => customerMessaging.changeUser(userId),
  setUserProperty,
  setUserProperties: (properties: object) =>
    Object.entries(properties).forEach(([key, value]) => {
      if (value) setUserProperty(key, value);
    }),
  setPushNotificationStatus,
  setPushToken: (token: string) => customerMessaging.registerAndroidPushToken(token),
  setEmail,
};
