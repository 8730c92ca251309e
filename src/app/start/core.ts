import { TODAY_PREFETCH } from '@/content/today';
import { analytics, followEvents } from '@/core/analytics';
import * as attribution from '@/core/attribution';
import { prefetch, readRequestCache } from '@/core/cache';
import { changeZendeskLocale } from '@/core/helpCentre';
import { initApiAuth } from '@/core/identity';
import { loadAtOnce } from '@/core/lazyParts';
import { logError } from '@/core/logging';
import * as messaging from '@/core/messaging';
import { getSetting } from '@/core/settings';
import { store } from '@/core/store';
import { findBestAvailableLanguage, initI18n, followLanguage } from '@/core/texts';
import { prefetchExperiments } from '@/core/toggles';
import { promiseTimeout } from '@/lib/utils';
import type { SupportedLanguages } from '@contract/profile';

import { loadFirstScreen } from '../screens/loadFirstScreen';
import { checkForAppUpdates } from './checkForAppUpdates';

interface Start {
  isReady: boolean;
  whenReady: Promise<void>;
}

let current: Start | undefined;

function begin(): Start {
  const start: Start = {
    isReady: false,
    whenReady: startCore(store.getState().profile.locale?.languageTag).then(() => {
      start.isReady = true;
    }),
  };
  return start;
}

/** Starts the core services. Later calls wait for the same start. */
export const beginCore = () => (current ??= begin()).whenReady;

export const isCoreReady = () => current?.isReady ?? false;

/** When the app is mounted again, it also starts again. */
export const endCore = () => {
  current = undefined;
};

const MAX_WAIT_MS = 4000;

/** The app starts without a service that fails or doesn't answer. */
async function attempt(name: string, start: () => Promise<unknown>) {
  const late = new Error('No reply in time');
  try {
    const outcome = await promiseTimeout(start(), late, name, MAX_WAIT_MS);
    if (outcome === late) throw late;
  } catch (error) {
    logError(error, `Could not start ${name}`);
  }
}

const prefetchToday = () => prefetch(TODAY_PREFETCH);

async function startAnalytics() {
  await analytics.init();
  // Returning users have the last reply in the cache, which is refreshed after the first frame.
  if (getSetting('onboardingFinished')) return;
  // Not awaited, so that the start isn't delayed.
  prefetchExperiments().catch(error => logError(error, 'Could not ask for experiments'));
}

/** Everything that must be ready before the first request and the first text. */
async function startCore(languageTag?: SupportedLanguages) {
  const texts = attempt('the texts', () => initI18n(languageTag ?? findBestAvailableLanguage()));
  // Its code comes while everything else starts.
  const firstScreen = loadFirstScreen();
  const cachedReplies = readRequestCache();
  followServices();
  await checkForAppUpdates();
  await attempt('the authorisation of requests', initApiAuth);
  // Not awaited, but often the reply has arrived when the first frame is drawn. Code for later waits for it.
  if (getSetting('onboardingFinished'))
    void loadAtOnce(() => attempt('asking for today', prefetchToday));
  await Promise.all([
    attempt('analytics', startAnalytics),
    texts,
    attempt('the first screen', () => firstScreen),
    attempt('the cached replies', () => cachedReplies),
  ]);
}

/** Reports the app's events and changes of language to outside services, in this order. */
function followServices() {
  followEvents(attribution.logEvent);
  followEvents(messaging.logEvent);
  followLanguage(messaging.setLocale);
  followLanguage(changeZendeskLocale);
}
