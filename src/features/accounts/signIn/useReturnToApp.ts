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
 * The same user finds the app as it was. For another one it starts afresh, since any of its screens may
 * still hold what the first one typed.
 */
export function useReturnToApp() {
  const [userBefore] = useState(useUserId());
  const invalidateCache = useCacheInvalidate();
  const { saveSettings } = useSettings();
  const { goBack } = useScreenNavigation();

  return async ({ isNewUser }: SignInOutcome) => {
    const isSomebodyElse = userBefore !== '' && store.getState().profile.userId !== userBefore;
    if (!isSomebodyElse) {
      await invalidateCache();
      goBack();
      return;
    }
    if (isNewUser) await saveSettings({ onboardingFinished: false });
    await restart('Another user signed in').catch(error => logError(error, 'Could not restart'));
  };
}
