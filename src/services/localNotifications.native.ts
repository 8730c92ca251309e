import * as device from 'expo-notifications';
import { AppState, Platform } from 'react-native';

import type {
  DeviceNotification,
  LocalNotifications,
  NotificationListeners,
} from './localNotifications';

type Trigger = device.Notification['request']['trigger'];
type Push = Extract<Trigger, { type: 'push' }>;

const isPush = (trigger: Trigger): trigger is Push =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');

/** Each system stores the data of remote pushes in a different place. */
function toDeviceNotification(
  { request: { content, trigger } }: device.Notification,
  foreground: boolean,
): DeviceNotification {
  const push = isPush(trigger) ? trigger : undefined;
  return {
    title: content.title ?? undefined,
    foreground,
    data: { ...push?.remoteMessage?.data, ...content.data },
    userInfo: push?.payload,
  };
}

type Listener = NotificationListeners['onNotification'];

let lastOpened = '';

// Without this the device doesn't show notifications while the app is in use.
device.setNotificationHandler({
  handleNotification: async ({ request }) => {
    // For remote pushes the app shows its own banner.
    const isShown = !isPush(request.trigger);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: false,
      shouldSetBadge: false,
    };
  },
});

/** The notification that launched the app is reported twice. */
function reportOpened({ notification }: device.NotificationResponse, onNotification: Listener) {
  const key = `${notification.request.identifier} ${notification.date}`;
  device.clearLastNotificationResponse();
  if (key === lastOpened) return;
  lastOpened = key;
  onNotification(toDeviceNotification(notification, false));
}

function listen({ onNotification, onToken }: NotificationListeners) {
  const subscriptions = [
    device.addPushTokenListener(({ data }) => onToken(data)),
    device.addNotificationResponseReceivedListener(response =>
      reportOpened(response, onNotification),
    ),
    device.addNotificationReceivedListener(notification => {
      const isSeen = isPush(notification.request.trigger) && AppState.currentState === 'active';
      if (isSeen) onNotification(toDeviceNotification(notification, true));
    }),
  ];
  const launching = device.getLastNotificationResponse();
  if (launching) reportOpened(launching, onNotification);
  return () => subscriptions.forEach(subscription => subscription.remove());
}

const createChannels = (channels: NotificationListeners['channels']) =>
  Promise.all(
    channels.map(({ id, name, playSound }) =>
      device.setNotificationChannelAsync(id, {
        name,
        importance: device.AndroidImportance.HIGH,
        // On Android the channel decides, not the notification. Without this key it has the default sound.
        ...(playSound ? undefined : { sound: null }),
      }),
    ),
  );

async function register({ channels, requestPermissions, onToken }: NotificationListeners) {
  if (Platform.OS === 'android') await createChannels(channels);
  if (requestPermissions) await device.requestPermissionsAsync();
  onToken((await device.getDevicePushTokenAsync()).data);
}

const ignore = () => undefined;

export const localNotifications: LocalNotifications = {
  configure(given) {
    let known: string | undefined;
    // The device returns the token and also passes it to listeners.
    const onToken = (token: string) => {
      if (token !== known) given.onToken(token);
      known = token;
    };
    const listeners = { ...given, onToken };
    register(listeners).catch(listeners.onTokenError);
    return listen(listeners);
  },
  refusePushes: () => void device.unregisterForNotificationsAsync().catch(ignore),
  show({ id, channelId, title, message, userInfo, date }) {
    const { DATE } = device.SchedulableTriggerInputTypes;
    device
      .scheduleNotificationAsync({
        identifier: String(id),
        content: { title, body: message, data: { ...userInfo }, sound: false },
        trigger: date ? { type: DATE, date, channelId } : { channelId },
      })
      .catch(ignore);
  },
  cancel: id => void device.cancelScheduledNotificationAsync(id).catch(ignore),
  cancelAll: () => void device.cancelAllScheduledNotificationsAsync().catch(ignore),
  removeShown: () => void device.dismissAllNotificationsAsync().catch(ignore),
  getBadge: device.getBadgeCountAsync,
  setBadge: count => void device.setBadgeCountAsync(count).catch(ignore),
};
