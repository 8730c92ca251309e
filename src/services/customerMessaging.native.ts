import Braze from '@braze/react-native-sdk';

import { buildSettings, ios } from '@/lib/config';

import {
  type CustomerMessaging,
  type CustomerPush,
  customerMessaging as standIn,
} from './customerMessaging.ts';

const { BRAZE_API_KEY, BRAZE_ENDPOINT } = buildSettings;

let isStarted = false;

/** Starts the service at the first call. */
function service() {
  if (!isStarted) Braze.initialize(BRAZE_API_KEY!, BRAZE_ENDPOINT!);
  isStarted = true;
  return Braze;
}

const braze: CustomerMessaging = {
  changeUser: userId => service().changeUser(userId),
  setFirstName: name => service().setFirstName(name),
  setEmail: email => service().setEmail(email),
  setPushSubscription: type => service().setPushNotificationSubscriptionType(type),
  registerAndroidPushToken: token => service().registerPushToken(token),
  onPush(listener) {
    const subscription = service().addListener(
      Braze.Events.PUSH_NOTIFICATION_EVENT,
      ({ payload_type, url, title, body }) =>
        listener({
          push_event_type: payload_type as CustomerPush['push_event_type'],
          deeplink: url,
          title,
          body,
        }),
    );
    return () => subscription.remove();
  },
  async requestPushPermission(options) {
    // On Android the app has just asked, and this would ask again after a refusal.
    if (ios()) service().requestPushPermission({ ...options });
  },
  showInAppMessages() {
    const subscription = service().subscribeToInAppMessage(true, () => undefined);
    return () => subscription?.remove();
  },
};

export const customerMessaging = BRAZE_API_KEY && BRAZE_ENDPOINT ? braze : standIn;
