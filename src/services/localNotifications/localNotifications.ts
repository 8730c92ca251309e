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
