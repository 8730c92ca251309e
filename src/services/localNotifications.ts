import { controls, inlet, recording } from './recording';

export interface NotificationContent {
  id: number;
  channelId: string;
  title: string;
  message: string;
  userInfo: object;
  playSound: boolean;
  /** Shown at once when absent. */
  date?: Date;
}

/** A notification of the app's own that the user opened, or a remote push that the device saw. */
export interface DeviceNotification {
  title?: string;
  /** It arrived while the app was in use. */
  foreground: boolean;
  data?: Record<string, unknown>;
  userInfo?: Record<string, unknown>;
  /** Tells iOS that everything was fetched that had to be. */
  finish?: () => void;
}

export interface NotificationListeners {
  /** Android lists the notifications under these, by name, in its settings. */
  channels: { id: string; name: string }[];
  /** The address of this device for remote pushes. */
  onToken: (token: string) => void;
  onTokenError: (error: unknown) => void;
  /** Given first the notification that started the app. */
  onNotification: (notification: DeviceNotification) => void;
  /** Ask for the permission as well. */
  requestPermissions: boolean;
}

/** The notifications that the device itself shows, now or later. */
export interface LocalNotifications {
  /** Returns what ends it; a notification that the user opens after that waits for the next listeners. */
  configure(listeners: NotificationListeners): () => void;
  show(notification: NotificationContent): void;
  cancel(id: string): void;
  cancelAll(): void;
  getBadge(): Promise<number>;
  setBadge(count: number): void;
}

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
export const localNotifications: LocalNotifications = recording('localNotifications', {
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
