import { useEffect } from 'react';

import { logError, logNonFatal } from '@/core/logging';
import { dev } from '@/lib/config';
import { promiseTimeout, toStringMap } from '@/lib/utils';
import { type PushMessage, pushMessaging } from '@/services/pushMessaging';

/** The events that can trigger an in-app message. */
const TRIGGERS = new Set([
  'terms_accepted',
  'session_completed',
  'session_rating',
  'pairing_complete',
  'onboarding_completed',
  'conversation_opened',
  'daily_goal_completed',
  'notifications_request',
  'notifications_result',
  'notification_opened',
]);

const TAGS_MS = 1500;
const EVERYTHING = 6;

type Tags = Record<string, string>;

let ready = false;

/** After a failure, the next operation that needs the service starts it again. */
function init(hasBrazePushNotifications?: boolean) {
  if (ready) return;
  try {
    pushMessaging.requirePrivacyConsent(false);
    pushMessaging.start();
    pushMessaging.setLogLevel(dev() ? EVERYTHING : 0, 0);
    pushMessaging.shareLocation(false);
    disableInAppMessages();
    // Unknown when another operation starts the service before the app does.
    if (hasBrazePushNotifications !== undefined) {
      setTag('hasBrazePushNotifications', hasBrazePushNotifications);
    }
    ready = true;
  } catch (error) {
    logError(error, 'OneSignal could not be initialized');
  }
}

async function getDeviceState(caller: string) {
  if (!ready) {
    logNonFatal(`${caller} called before init`);
    init();
  }
  return pushMessaging.getDeviceState();
}

const sendTags = (tags: Tags) =>
  pushMessaging.sendTags(tags).catch(error => logError(error, 'Could not set OneSignal tags'));

const setTag = (key: string, value: unknown) => void sendTags(toStringMap({ [key]: value }));

const getOneSignalId = async () => (await getDeviceState('getOneSignalId'))?.userId ?? '';

/** Never fails: without an answer in time there are no tags. */
async function getTags(): Promise<Tags> {
  const tags = pushMessaging.getTags().catch(() => null);
  const known = await promiseTimeout(tags, null, 'getTags', TAGS_MS);
  return known ?? {};
}

const getIsContactable = async () => (await getTags()).contactable;

const disableInAppMessages = () => pushMessaging.pauseInAppMessages(true);

export const pushMessages = {
  init,
  async setUserId(userId: string) {
    init();
    pushMessaging.setExternalUserId(userId);
    return getOneSignalId();
  },
  async removeUserId() {
    await Promise.all([pushMessaging.logOutEmail(), pushMessaging.removeExternalUserId()]);
  },
  getOneSignalId,
  async getEmail() {
    const [state, contactable] = await Promise.all([
      getDeviceState('getEmail'),
      getIsContactable(),
    ]);
    return { email: state?.emailAddress, contactable };
  },
  getPushToken: async () => (await getDeviceState('getPushToken'))?.pushToken,
  setUserProperties: (properties: object) => void sendTags(toStringMap(properties)),
  setTag,
  getTags,
  getIsContactable,
  setContactable: (isContactable: boolean) => setTag('contactable', isContactable),
  setEmail: (email: string) => pushMessaging.setEmail(email),
  setLocale: (language: string) =>
    promiseTimeout(pushMessaging.setLanguage(language), undefined, 'setLanguage'),
  enableInAppMessages: () => pushMessaging.pauseInAppMessages(false),
  disableInAppMessages,
  addTrigger(name: string, value: string) {
    if (TRIGGERS.has(name)) pushMessaging.addTrigger(name, value);
  },
  setUrlHandler: (handler: (url: string) => void) =>
    pushMessaging.onInAppMessageClick(({ url }) => {
      if (url) handler(url);
    }),
};

/** Calls back for pushes that arrive while the app is in use, and for those that the user opened. */
export const useOneSignalNotifications = (
  handler: (push: PushMessage, isTapped: boolean) => void,
): void =>
  useEffect(() => {
    pushMessaging.onForegroundPush(push => handler(push, false));
    pushMessaging.onOpenedPush(push => handler(push, true));
    return () => pushMessaging.clearPushHandlers();
  }, [handler]);
