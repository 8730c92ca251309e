import { useState } from 'react';

import { useCacheClear, useCacheInvalidate } from '@/core/cache';
import { useUserId } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { store } from '@/core/store';
import { useScreenNavigation } from '@/navigation/routes';

import type { SignInOutcome } from './signInOutcome';

/** Whoever was here before finds the app as it was; somebody else finds nothing of theirs. */
export function useReturnToApp() {
  const [userBefore] = useState(useUserId());
  const invalidateCache = useCacheInvalidate();
  const clearCache = useCacheClear();
  const { saveSettings } = useSettings();
  const { goBack } = useScreenNavigation();

  return async ({ isNewUser }: SignInOutcome) => {
    const isSomebodyElse = userBefore !== '' && store.getState().profile.userId !== userBefore;
    if (isSomebodyElse) clearCache({ revalidate: true });
    else await invalidateCache();
    goBack();
    if (isSomebodyElse && isNewUser) await saveSettings({ onboardingFinished: false });
  };
}
