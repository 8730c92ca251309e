import { controls, inlet, recording } from './recording';

export interface CustomerPush {
  push_event_type: 'push_received' | 'push_opened';
  deeplink?: string;
  title?: string;
  body?: string;
}

interface PushPermissionOptions {
  alert: boolean;
  sound: boolean;
  badge: boolean;
  provisional: boolean;
}

/** The messaging service that marketing uses, beside `pushMessaging`. */
interface CustomerMessaging {
  changeUser(userId: string): void;
  setFirstName(name: string): void;
  setEmail(email: string): void;
  setPushSubscription(type: 'optedin' | 'subscribed' | 'unsubscribed'): void;
  registerAndroidPushToken(token: string): void;
  requestPushPermission(options: PushPermissionOptions): Promise<void>;
  /** Returns a function that unsubscribes. */
  onPush(listener: (push: CustomerPush) => void): () => void;
  /** The service draws its messages itself; returns what ends it. */
  showInAppMessages(): () => void;
}

const pushes = inlet<CustomerPush>();

export const customerControls = controls('customerMessaging', {
  /** A push arrives, or the user opens one, as its `push_event_type` says. */
  receive: pushes.send,
});

export const customerMessaging: CustomerMessaging = recording('customerMessaging', {
  changeUser() {},
  setFirstName() {},
  setEmail() {},
  setPushSubscription() {},
  registerAndroidPushToken() {},
  async requestPushPermission() {},
  onPush: pushes.listen,
  showInAppMessages: () => () => undefined,
});
