import { getActiveExperiments } from '@/core/analytics';
import { askAhead } from '@/core/cache';
import { overrideCreated } from '@/core/profile';
import { loadSettings } from '@/core/settings';
import { store } from '@/core/store';

import { toCustomProperties } from './customProperties';

/** The cached answer of the experiment service. */
export const EXPERIMENTS_KEY = 'amplitude-experiments';

/** Which experiments are on is asked while the app starts, so that the first screen may know it from the beginning. */
export function askForExperiments() {
  const { profile: stored } = store.getState();
  // The debug tools can make the user older or younger.
  const created = overrideCreated(loadSettings(), new Date()) ?? stored.created;
  const profile = { ...stored, created };
  return askAhead({
    key: EXPERIMENTS_KEY,
    fetcher: () => getActiveExperiments(profile.userId, toCustomProperties(profile)),
  });
}
