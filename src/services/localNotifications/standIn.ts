import { controls, inlet, recording } from '../recording';
import type {
  DeviceNotification,
  LocalNotifications,
  NotificationContent,
} from './localNotifications';

const shown = new Map<string, NotificationContent>();
const reported = inlet<DeviceNotification>();
let badge = 0;

export const notificationControls = controls('localNotifications', {
  /** Those that are shown or wait for their time. */
  list: () => [...shown.values()],
  /** The user opens one of them. */
  tap(id: number) {
    const notification = shown.get(String(id));
    if (!notification) throw new Error(`There is no notification ${id}`);
    shown.delete(String(id));
    const { title, userInfo } = notification;
    reported.send({ title, foreground: false, data: { ...userInfo } });
  },
  /** The device reports a remote push, as one of the chat. */
  report: reported.send,
  setBadge(count: number) {
    badge = count;
  },
});

/** Shows nothing, but knows what would be on the screen of the device. */
export const standIn: LocalNotifications = recording('localNotifications', {
  configure({ onToken, onNotification }) {
    onToken('local-push-token');
    return reported.listen(onNotification);
  },
  show: notification => void shown.set(String(notification.id), notification),
  cancel: id => void shown.delete(id),
  cancelAll: () => shown.clear(),
  getBadge: async () => badge,
  setBadge(count) {
    badge = count;
  },
});
