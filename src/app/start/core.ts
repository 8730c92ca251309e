import { TODAY_PREFETCH } from '@/content/today';
import { analytics, followEvents } from '@/core/analytics';
import * as attribution from '@/core/attribution';
import { askAhead, readRequestCache } from '@/core/cache';
import { changeZendeskLocale } from '@/core/helpCentre';
import { initApiAuth } from '@/core/identity';
import { logError } from '@/core/logging';
import * as messaging from '@/core/messaging';
import { getSetting } from '@/core/settings';
import { store } from '@/core/store';
import { findBestAvailableLanguage, initI18n, followLanguage } from '@/core/texts';
import { askForExperiments } from '@/core/toggles';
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

/** The first call starts the foundations, later ones wait for the same start. */
export const beginCore = () => (current ??= begin()).whenReady;

export const isCoreReady = () => current?.isReady ?? false;

/** An app that is drawn anew also starts anew. */
export const endCore = () => {
  current = undefined;
};

const LONGEST_WAIT_MS = 4000;

/** The app starts without a service that fails or doesn't answer. */
async function attempt(name: string, start: () => Promise<unknown>) {
  const late = new Error('No answer in time');
  try {
    const outcome = await promiseTimeout(start(), late, name, LONGEST_WAIT_MS);
    if (outcome === late) throw late;
  } catch (error) {
    logError(error, `Could not start ${name}`);
  }
}

const askForToday = () => askAhead(TODAY_PREFETCH);

async function startAnalytics() {
  await analytics.init();
  // Those who come back have the answer of the last time, and ask again after the first frame.
  if (getSetting('onboardingFinished')) return;
  // Nobody waits for the answer.
  askForExperiments().catch(error => logError(error, 'Could not ask for experiments'));
}

/** What has to be there before anything asks the service or shows a text. */
async function startCore(languageTag?: SupportedLanguages) {
  // Its code comes while everything else starts.
  const firstScreen = loadFirstScreen();
  const lastAnswers = readRequestCache();
  followServices();
  await checkForAppUpdates();
  await attempt('the authorisation of requests', initApiAuth);
  // Nobody waits for the answer; often it is there when the first frame is drawn.
  if (getSetting('onboardingFinished')) void attempt('asking for today', askForToday);
  await Promise.all([
    attempt('analytics', startAnalytics),
    // The app has nothing to show without its texts.
    initI18n(languageTag ?? findBestAvailableLanguage()),
    attempt('the first screen', () => firstScreen),
    attempt('the cached answers', () => lastAnswers),
  ]);
}

/** Lets outside services hear of what happens in the app, in this order. */
function followServices() {
  followEvents(attribution.logEvent);
  followEvents(messaging.logEvent);
  followLanguage(messaging.setLocale);
  followLanguage(changeZendeskLocale);
}
