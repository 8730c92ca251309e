import { useCallback } from 'react';

import { useCacheClear } from '@/core/cache';
import { toAuthError } from '@/core/identity';
import { addBreadcrumb, logError, logFirebaseError } from '@/core/logging';
import { cancelLocalNotifications, removeShownNotifications } from '@/core/notifications';
import { logOutServices } from '@/core/outsideServices';
import { clearSettings, useSettings } from '@/core/settings';
import { clearReduxStorage } from '@/core/store';
import { promiseTimeout } from '@/lib/utils';
import { identityService } from '@/services/identity';
import { restart } from '@/services/restart';

import { signOut as signOutOfGoogle } from '../providers/google';

type Step = () => Promise<unknown>;

const steps: Step[] = [];

/** Adds a step that needs the user's token, such as closing the chat connection. */
export const beforeSignOut = (step: Step) => void steps.push(step);

/** A step that fails must not keep the others from removing the user's data. */
async function attemptReset(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    logError(error, 'error resetting app');
  }
}

/** Removes all stored data and restarts the app. */
export function useResetApp() {
  const clearCache = useCacheClear();
  return useCallback(async () => {
    await attemptReset(cancelLocalNotifications);
    await attemptReset(removeShownNotifications);
    await attemptReset(logOutServices);
    await attemptReset(clearCache);
    await attemptReset(clearReduxStorage);
    await attemptReset(clearSettings);
    await attemptReset(() => restart('Signed out'));
  }, [clearCache]);
}

/** A step that fails or hangs doesn't stop the others. */
async function attempt(step: () => Promise<unknown>) {
  try {
    await promiseTimeout(step(), undefined, 'signOut', 6000);
  } catch (error) {
    const { code, message } = toAuthError(error);
    addBreadcrumb(`Sign out error:${code ?? message}`);
    logFirebaseError({ code, message }, 'error signing out');
  }
}

/** Signs out and, unless `reset` is false, removes all stored data. */
export function useSignOut() {
  const { saveSettings } = useSettings();
  const resetApp = useResetApp();
  return useCallback(
    async (reset = true) => {
      await attempt(() => saveSettings({ isManuallyLoggingOut: true }));
      for (const step of steps) await attempt(step);
      await attempt(signOutOfGoogle);
      await attempt(identityService.signOut);
      if (reset) await resetApp();
    },
    [saveSettings, resetApp],
  );
}
