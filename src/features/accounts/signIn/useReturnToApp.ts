import { useState } from 'react';

import { useCacheInvalidate } from '@/core/cache';
import { logError } from '@/core/logging';
import { useUserId } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { store } from '@/core/store';
import { useScreenNavigation } from '@/navigation/routes';
import { restart } from '@/services/restart';

import type { SignInOutcome } from './signInOutcome';

/**
 * Returns the same user to the app as it was. For another user it restarts, since its screens may still hold
 * what the first one typed.
 */
export function useReturnToApp() {
  const [userBefore] = useState(useUserId());
  const invalidateCache = useCacheInvalidate();
  const { saveSettings } = useSettings();
  const { goBack } = useScreenNavigation();

  return async ({ isNewUser }: SignInOutcome) => {
    const isOtherUser = userBefore !== '' && store.getState().profile.userId !== userBefore;
    if (!isOtherUser) {
      await invalidateCache();
      goBack();
      return;
    }
    if (isNewUser) await saveSettings({ onboardingFinished: false });
    await restart('Another user signed in').catch(error => logError(error, 'Could not restart'));
  };
}
