import { firebaseAnalytics } from '@/core/analytics';
import { getAdId, getAdvertisingId, getAttribution } from '@/core/attribution';
import { getOneSignalId } from '@/core/messaging';

import { answerOr } from './answerOr';
import { facebook } from './facebook';

/** How the outside services call this device. One that doesn't answer leaves its place empty. */
export async function getThirdPartyInfo() {
  const [adid, advertisingId, oneSignalId, facebookId, attribution, firebaseAppInstanceId] =
    await Promise.all([
      answerOr('', getAdId(), 'getAdId'),
      answerOr({}, getAdvertisingId(), 'getAdvertisingId'),
      answerOr('', getOneSignalId(), 'getOneSignalId'),
      facebook.getAnonymousID(),
      answerOr(null, getAttribution(), 'getAttribution'),
      answerOr(null, firebaseAnalytics.getAppInstanceId(), 'getAppInstanceId'),
    ]);
  return { adid, ...advertisingId, oneSignalId, facebookId, attribution, firebaseAppInstanceId };
}
