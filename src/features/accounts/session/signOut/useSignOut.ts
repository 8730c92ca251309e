import { useCallback } from 'react';

import { toFailure } from '@/core/identity';
import { addBreadcrumb, logFirebaseError } from '@/core/logging';
import { useSettings } from '@/core/settings';
import { promiseTimeout } from '@/lib/utils';
import { identityService } from '@/services/identity';

import { signOut as signOutOfGoogle } from '../../providers/google';
import { getSignOutSteps } from './signOutSteps';
import { useResetApp } from './useResetApp';

/** A step that fails or never answers keeps none of the others from running. */
async function attempt(step: () => Promise<unknown>) {
  try {
    await promiseTimeout(step(), undefined, 'signOut', 6000);
  } catch (error) {
    const { code, message } = toFailure(error);
    addBreadcrumb(`Sign out error:${code ?? message}`);
    logFirebaseError({ code, message }, 'error signing out');
  }
}

/** Signs out and, unless told otherwise, leaves the app as it was when it was installed. */
export function useSignOut() {
  const { saveSettings } = useSettings();
  const resetApp = useResetApp();
  return useCallback(
    async (reset = true) => {
      await attempt(() => saveSettings({ isManuallyLoggingOut: true }));
      for (const step of getSignOutSteps()) await attempt(step);
      await attempt(signOutOfGoogle);
      await attempt(identityService.signOut);
      if (reset) await resetApp();
    },
    [saveSettings, resetApp],
  );
}
