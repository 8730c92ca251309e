import {
  type InAppMessageClickEvent,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
} from 'react-native-onesignal';

import { ONE_SIGNAL_APP_ID } from '@/lib/config';

import {
  foregroundPushes,
  pushControls,
  type PushMessaging,
  pushMessaging as standIn,
} from './pushMessaging.ts';

/** The app shows the push itself. If nothing in it listens yet, the system does. */
function onForeground(event: NotificationWillDisplayEvent) {
  if (!foregroundPushes.hasListener()) return;
  event.preventDefault();
  pushControls.receive(event.getNotification());
}

const onOpened = ({ notification }: NotificationClickEvent) => pushControls.open(notification);

const onClick = ({ result }: InAppMessageClickEvent) => pushControls.click(result.url);

let isStarted = false;

/** Starts the service at the first call. On Android, a call to a service that hasn't started ends the app. */
function service() {
  if (!isStarted) {
    OneSignal.initialize(ONE_SIGNAL_APP_ID!);
    OneSignal.Notifications.addEventListener('foregroundWillDisplay', onForeground);
    OneSignal.Notifications.addEventListener('click', onOpened);
    OneSignal.InAppMessages.addEventListener('click', onClick);
    isStarted = true;
  }
  return OneSignal;
}

const oneSignal: PushMessaging = {
  ...standIn,
  start: () => void service(),
  requirePrivacyConsent: isRequired => OneSignal.setConsentRequired(isRequired),
  setLogLevel(log, onScreen) {
    OneSignal.Debug.setLogLevel(log);
    OneSignal.Debug.setAlertLevel(onScreen);
  },
  shareLocation: isShared => service().Location.setShared(isShared),
  pauseInAppMessages: isPaused => service().InAppMessages.setPaused(isPaused),
  addTrigger: (name, value) => service().InAppMessages.addTrigger(name, value),
  sendTags: async tags => service().User.addTags(tags),
  getTags: () => service().User.getTags(),
  setExternalUserId: userId => service().login(userId),
  removeExternalUserId: async () => service().logout(),
  setEmail: email => service().User.addEmail(email),
  // The address belongs to the user, not to the device, so it stays.
  async logOutEmail() {},
  setLanguage: async language => service().User.setLanguage(language.slice(0, 2)),
  async getDeviceState() {
    const { pushSubscription } = service().User;
    const [userId, pushToken] = await Promise.all([
      pushSubscription.getIdAsync(),
      pushSubscription.getTokenAsync(),
    ]);
    return { userId: userId ?? undefined, pushToken: pushToken ?? undefined };
  },
};

export const pushMessaging = ONE_SIGNAL_APP_ID ? oneSignal : standIn;
