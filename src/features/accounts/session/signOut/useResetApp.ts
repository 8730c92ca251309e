import { useCallback } from 'react';

import { useCacheClear } from '@/core/cache';
import { logError } from '@/core/logging';
import { cancelLocalNotifications } from '@/core/notifications';
import { logOutServices } from '@/core/outsideServices';
import { clearSettings } from '@/core/settings';
import { clearReduxStorage } from '@/core/store';
import { restart } from '@/services/restart';

/** Nothing that one step fails to do may leave a user's data to the next one. */
async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    logError(error, 'error resetting app');
  }
}

/** Forgets everything and starts the app anew. */
export function useResetApp() {
  const clearCache = useCacheClear();
  return useCallback(async () => {
    await attempt(cancelLocalNotifications);
    await attempt(logOutServices);
    await attempt(clearCache);
    await attempt(clearReduxStorage);
    await attempt(clearSettings);
    await attempt(() => restart('Signed out'));
  }, [clearCache]);
}
