import { ios } from '@/lib/config';
import { appEvents } from '@/services/attribution';
import { trackingConsent } from '@/services/trackingConsent';

import { answerOr } from './answerOr';

let isStarted = false;

/** Waits for the user's answer about tracking: until it is there, another call looks again. */
async function init() {
  if (isStarted) return;
  if (ios()) {
    const consent = await trackingConsent.getStatus();
    if (consent === 'Authorized') await appEvents.enableAdvertiserTracking();
    // Another call may have been faster.
    if (consent === 'NotAsked' || isStarted) return;
  }
  isStarted = true;
  appEvents.start();
}

export const facebook = {
  init,
  setEmail: (email: string) => appEvents.setUserData({ email }),
  getAnonymousID: () => answerOr('', appEvents.getAnonymousId(), 'getAnonymousID'),
};
