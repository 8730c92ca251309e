export interface CustomerPush {
  push_event_type: 'push_received' | 'push_opened';
  deeplink?: string;
  title?: string;
  body?: string;
}

export interface PushPermissionOptions {
  alert: boolean;
  sound: boolean;
  badge: boolean;
  provisional: boolean;
}

/** A second sender of pushes and messages inside the app, which marketing plans with. */
export interface CustomerMessaging {
  changeUser(userId: string): void;
  setFirstName(name: string): void;
  setEmail(email: string): void;
  setPushSubscription(type: 'optedin' | 'subscribed' | 'unsubscribed'): void;
  registerAndroidPushToken(token: string): void;
  requestPushPermission(options: PushPermissionOptions): Promise<void>;
  /** Returns what ends it. */
  onPush(listener: (push: CustomerPush) => void): () => void;
  /** The service draws its messages itself; returns what ends it. */
  showInAppMessages(): () => void;
}
