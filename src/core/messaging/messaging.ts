import { AuthApi } from '@/core/api';
import { logError } from '@/core/logging';
import { hasPushNotificationPermissions } from '@/core/notifications';
import { promiseTimeout } from '@/lib/utils';
import type { RegisterRequest } from '@contract/user';

import { customerMessages } from './customerMessages';
import { pushMessages } from './pushMessages';

let hasBraze = false;

interface Features {
  hasBrazeSdk: boolean;
  hasBrazePushNotifications: boolean;
}

/** Starts both services, the second only with its feature on. Later changes of the features need a restart. */
export async function init({ hasBrazeSdk, hasBrazePushNotifications }: Features) {
  pushMessages.init(hasBrazePushNotifications);
  if (!hasBrazeSdk) return;
  hasBraze = true;
  const { notificationsEnabled } = await hasPushNotificationPermissions();
  customerMessages.init(notificationsEnabled);
}

export async function setUserId(userId: string) {
  if (hasBraze) customerMessages.setUserId(userId);
  await pushMessages.setUserId(userId);
}

export async function removeUserId() {
  pushMessages
    .removeUserId()
    .catch(error => logError(error, 'Could not remove the user from OneSignal'));
}

/** Empty when the service doesn't answer. */
export const getOneSignalId = () =>
  promiseTimeout(pushMessages.getOneSignalId(), '', 'getOneSignalId');

export const { getIsContactable, getPushToken, setContactable } = pushMessages;

export function setEmail(email: string) {
  pushMessages.setEmail(email);
  if (hasBraze) customerMessages.setEmail(email);
}

export function setPushToken(token: string) {
  if (hasBraze) customerMessages.setPushToken(token);
}

export function setUserProperties(properties: object) {
  pushMessages.setUserProperties(properties);
  if (hasBraze) customerMessages.setUserProperties(properties);
}

export function setUserProperty(key: string, value: unknown) {
  pushMessages.setTag(key, value);
  if (hasBraze) customerMessages.setUserProperty(key, value);
}

export const { enableInAppMessages, disableInAppMessages, setUrlHandler, setLocale } = pushMessages;

export const logEvent = pushMessages.addTrigger;

/** Sends our own service the address for messages; false if that fails. */
export async function registerUser(
  _userId: string,
  email: RegisterRequest['email'],
  locale: RegisterRequest['locale'],
  experiments: RegisterRequest['experiments'],
) {
  const { data } = await AuthApi.register(email, locale, experiments);
  return Boolean(data?.success);
}
