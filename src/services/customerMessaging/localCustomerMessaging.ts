import { controls, inlet, recording } from '../recording';
import type { CustomerMessaging, CustomerPush } from './customerMessaging';

const pushes = inlet<CustomerPush>();

export const customerControls = controls('customerMessaging', {
  /** A push arrives, or the user opens one, as its `push_event_type` says. */
  receive: pushes.send,
});

export const localCustomerMessaging: CustomerMessaging = recording('customerMessaging', {
  changeUser() {},
  setFirstName() {},
  setEmail() {},
  setPushSubscription() {},
  registerAndroidPushToken() {},
  async requestPushPermission() {},
  onPush: pushes.listen,
  showInAppMessages: () => () => undefined,
});
