import { analytics } from '@/core/analytics';
import * as attribution from '@/core/attribution';
import * as helpCentre from '@/core/helpCentre';
import * as logging from '@/core/logging';
import * as messaging from '@/core/messaging';
import { hasPushNotificationPermissions } from '@/core/notifications';
import { getCurrentLocale } from '@/core/texts';
import type { ProfileRecord } from '@contract/profile';

import { replyOr, facebook } from './thirdPartyInfo';
import { setUserProperties, updateUserProperties } from './userProperties';

const LOGIN_FAILED = 'error login in services';
const LOGOUT_FAILED = 'error login out services';

async function areNotificationsEnabled() {
  const unknown = { notificationsEnabled: false };
  const permissions = await replyOr(
    unknown,
    hasPushNotificationPermissions(),
    'hasPushNotificationPermissions',
  );
  return permissions.notificationsEnabled;
}

/** Identifies the user to the outside services. Never fails. */
export async function loginServices(userId: string, email: string | null) {
  try {
    const language = getCurrentLocale();
    void replyOr(undefined, facebook.init(), 'facebook.init');
    helpCentre.init();
    const known = Promise.all([
      logging.setUserId(userId),
      messaging.setUserId(userId),
      analytics.identify(userId),
      language && helpCentre.changeZendeskLocale(language),
    ]);
    await replyOr(undefined, known, 'loginServices', LOGIN_FAILED);
    const [notificationsEnabled] = await Promise.all([
      areNotificationsEnabled(),
      email && setEmail(email),
    ]);
    return { notificationsEnabled };
  } catch (error) {
    logging.logError(error, LOGIN_FAILED);
    return { notificationsEnabled: false };
  }
}

/** Lets each outside service forget the user, even if another one fails. It never fails itself. */
export async function logOutServices() {
  const services = [logging.removeUserId, messaging.removeUserId, () => analytics.reset()];
  const replies = services.map(async forget => forget());
  await Promise.all(
    replies.map(reply => replyOr(undefined, reply, 'logOutServices', LOGOUT_FAILED)),
  );
}

export async function reloginServices(userId: string, email: string) {
  await logOutServices();
  await loginServices(userId, email);
}

export async function refreshServices(profile: ProfileRecord) {
  const notificationsEnabled = await areNotificationsEnabled();
  await setUserProperties({ notificationsEnabled, profile });
}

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
