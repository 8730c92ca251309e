import * as attribution from '@/core/attribution';
import * as messaging from '@/core/messaging';

import { facebook } from './facebook';
import { updateUserProperties } from './setUserProperties';

export { registerUser } from '@/core/messaging';

export async function setEmail(email: string) {
  messaging.setEmail(email);
  facebook.setEmail(email);
}

export async function setPushToken(token: string) {
  attribution.setPushToken(token);
  messaging.setPushToken(token);
}

/** Whether marketing may write to the user. */
export async function setEmailContactable(isContactable: boolean) {
  await updateUserProperties({ email_contactable: String(isContactable) });
  messaging.setContactable(isContactable);
}
