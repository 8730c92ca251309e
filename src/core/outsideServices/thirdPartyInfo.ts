import { usageAnalytics } from '@/core/analytics';
import { getAdId, getAdvertisingId, getAttribution } from '@/core/attribution';
import { logError } from '@/core/logging';
import { getOneSignalId } from '@/core/messaging';
import { ios } from '@/lib/config';
import { promiseTimeout } from '@/lib/utils';
import { appEvents } from '@/services/attribution';
import { trackingConsent } from '@/services/permissions';

/** The ids of this device in the outside services. The id of a service that doesn't reply is empty. */
export async function getThirdPartyInfo() {
  const [adid, advertisingId, oneSignalId, facebookId, attribution, firebaseAppInstanceId] =
    await Promise.all([
      replyOr('', getAdId(), 'getAdId'),
      replyOr({}, getAdvertisingId(), 'getAdvertisingId'),
      replyOr('', getOneSignalId(), 'getOneSignalId'),
      facebook.getAnonymousID(),
      replyOr(null, getAttribution(), 'getAttribution'),
      replyOr(null, usageAnalytics.getAppInstanceId(), 'getAppInstanceId'),
    ]);
  return { adid, ...advertisingId, oneSignalId, facebookId, attribution, firebaseAppInstanceId };
}

let isStarted = false;

/** Starts only after the user was asked about tracking. Until then, a later call checks again. */
async function init() {
  if (isStarted) return;
  if (ios()) {
    const consent = await trackingConsent.getStatus();
    if (consent === 'Authorized') await appEvents.enableAdvertiserTracking();
    // Another call may have started it in the meantime.
    if (consent === 'NotAsked' || isStarted) return;
  }
  isStarted = true;
  appEvents.start();
}

export const facebook = {
  init,
  setEmail: (email: string) => appEvents.setUserData({ email }),
  getAnonymousID: () => replyOr('', appEvents.getAnonymousId(), 'getAnonymousID'),
};

/** For optional services: a failure, or a reply that takes too long, gives the fallback. */
export const replyOr = <T, F>(
  fallback: F,
  reply: Promise<T>,
  label: string,
  message = `No reply to ${label}`,
): Promise<T | F> => {
  const logged = reply.catch(error => {
    logError(error, message);
    return fallback;
  });
  return promiseTimeout(logged, fallback, label);
};
