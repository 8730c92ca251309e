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

const oneSignal: PushMessaging = {
  ...standIn,
  start(appId) {
    OneSignal.initialize(appId);
    OneSignal.Notifications.addEventListener('foregroundWillDisplay', onForeground);
    OneSignal.Notifications.addEventListener('click', onOpened);
    OneSignal.InAppMessages.addEventListener('click', onClick);
  },
  requirePrivacyConsent: isRequired => OneSignal.setConsentRequired(isRequired),
  setLogLevel(log, onScreen) {
    OneSignal.Debug.setLogLevel(log);
    OneSignal.Debug.setAlertLevel(onScreen);
  },
  shareLocation: isShared => OneSignal.Location.setShared(isShared),
  pauseInAppMessages: isPaused => OneSignal.InAppMessages.setPaused(isPaused),
  addTrigger: (name, value) => OneSignal.InAppMessages.addTrigger(name, value),
  sendTags: async tags => OneSignal.User.addTags(tags),
  getTags: () => OneSignal.User.getTags(),
  setExternalUserId: userId => OneSignal.login(userId),
  removeExternalUserId: async () => OneSignal.logout(),
  setEmail: email => OneSignal.User.addEmail(email),
  // The address belongs to the user, not to the device, so it stays.
  async logOutEmail() {},
  setLanguage: async language => OneSignal.User.setLanguage(language.slice(0, 2)),
  async getDeviceState() {
    const { pushSubscription } = OneSignal.User;
    const [userId, pushToken] = await Promise.all([
      pushSubscription.getIdAsync(),
      pushSubscription.getTokenAsync(),
    ]);
    return { userId: userId ?? undefined, pushToken: pushToken ?? undefined };
  },
};

export const pushMessaging = ONE_SIGNAL_APP_ID ? oneSignal : standIn;
