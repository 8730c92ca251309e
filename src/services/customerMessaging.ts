import { controls, eventQueue, recording } from './recording';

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

/**
 * The messaging service that marketing uses, in addition to `pushMessaging`. Names such as `hasBrazeSdk`
 * refer to it.
 */
export interface CustomerMessaging {
  changeUser(userId: string): void;
  setFirstName(name: string): void;
  setEmail(email: string): void;
  setPushSubscription(type: 'optedin' | 'subscribed' | 'unsubscribed'): void;
  registerAndroidPushToken(token: string): void;
  requestPushPermission(options: PushPermissionOptions): Promise<void>;
  /** Returns a function that unsubscribes. */
  onPush(listener: (push: CustomerPush) => void): () => void;
  /** Lets the service show its own messages. Returns a function that stops it. */
  showInAppMessages(): () => void;
}

const pushes = eventQueue<CustomerPush>();

export const customerControls = controls('customerMessaging', {
  /** Simulates a push that arrives or is tapped, depending on its `push_event_type`. */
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
