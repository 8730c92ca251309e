import { isSteerable } from '@/lib/config';

import { controls, eventQueue, recording } from './recording';

export interface NotificationContent {
  id: number;
  channelId: string;
  title: string;
  message: string;
  userInfo: object;
  playSound: boolean;
  /** By default the notification is shown immediately. */
  date?: Date;
}

/** One of the app's own notifications that the user has opened, or a remote push. */
export interface DeviceNotification {
  title?: string;
  /** It arrived while the app was in use. */
  foreground: boolean;
  data?: Record<string, unknown>;
  userInfo?: Record<string, unknown>;
  /** Tells iOS that the background work for the push is complete. */
  finish?: () => void;
}

export interface NotificationListeners {
  /** Android lists notifications under these names in its settings. */
  channels: { id: string; name: string; playSound: boolean }[];
  /** Called with the device's token for remote pushes. */
  onToken: (token: string) => void;
  onTokenError: (error: unknown) => void;
  /** Called first with the notification that launched the app, if any. */
  onNotification: (notification: DeviceNotification) => void;
  /** Whether to ask for the permission too. */
  requestPermissions: boolean;
}

/** The notifications that the device itself shows, now or later. */
export interface LocalNotifications {
  /**
   * Returns a function that unsubscribes. Notifications opened after that are kept for the next listeners.
   */
  configure(listeners: NotificationListeners): () => void;
  /**
   * Makes the system refuse remote pushes until the app registers for them again, as `configure` does. Android needs a
   * network for this. On iOS `pushMessaging` registers, too, whenever the app starts.
   */
  refusePushes(): void;
  show(notification: NotificationContent): void;
  cancel(id: string): void;
  cancelAll(): void;
  /** Removes everything that the system still shows for the app, such as pushes with the partner's messages. */
  removeShown(): void;
  getBadge(): Promise<number>;
  setBadge(count: number): void;
}

const shown = new Map<string, NotificationContent>();
const reported = eventQueue<DeviceNotification>();
let badge = 0;

export const notificationControls = controls('localNotifications', {
  /** Those that are shown or wait for their time. */
  list: () => [...shown.values()],
  /** Simulates that the user opens a notification. */
  tap(id: number) {
    const notification = shown.get(String(id));
    if (!notification) throw new Error(`There is no notification ${id}`);
    shown.delete(String(id));
    const { title, userInfo } = notification;
    reported.send({ title, foreground: false, data: { ...userInfo } });
  },
  /** Simulates a remote push, such as one from the chat. */
  report: reported.send,
  setBadge(count: number) {
    badge = count;
  },
});

/** Doesn't show anything, but records what a device would show. */
export const localNotifications: LocalNotifications = recording('localNotifications', {
  configure({ onToken, onNotification }) {
    if (isSteerable) onToken('local-push-token');
    return reported.listen(onNotification);
  },
  refusePushes() {},
  show: notification => void shown.set(String(notification.id), notification),
  cancel: id => void shown.delete(id),
  cancelAll: () => shown.clear(),
  removeShown() {},
  getBadge: async () => badge,
  setBadge(count) {
    badge = count;
  },
});
