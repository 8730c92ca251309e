import { customerMessaging } from '@/services/customerMessaging';

/** What stands for a name that the user hasn't given. */
const NO_NAME = 'not set';

type SubscriptionType = Parameters<typeof customerMessaging.setPushSubscription>[0];

const setPushNotificationStatus = (type: SubscriptionType) =>
  customerMessaging.setPushSubscription(type);

const setEmail = (email: string) => customerMessaging.setEmail(email);

/** Only the name and the address are told. */
function setUserProperty(key: string, value: unknown) {
  if (key === 'name' && value !== NO_NAME) customerMessaging.setFirstName(String(value));
  if (key === 'email') setEmail(String(value));
}

export const braze = {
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
