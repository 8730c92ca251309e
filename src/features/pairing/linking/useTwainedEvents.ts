import { useCallback } from 'react';

import type { ApiCacheKey } from '@/core/cache';
import { useUpdateProfile } from '@/core/profile';
import { useRefreshUser } from '@/features/accounts';

const ALONE = {
  pairingCompleted: false,
  partnerUserId: undefined,
  partnerName: undefined,
  partnerImg: undefined,
};

/** What follows once somebody has, or no longer has, a partner. */
export function useTwainedEvents() {
  const updateProfile = useUpdateProfile();
  const refreshUser = useRefreshUser();

  /** `except` names an answer that is on its way and already knows of the partner. */
  const onTwained = useCallback((except?: ApiCacheKey) => refreshUser(true, except), [refreshUser]);
  const onUntwained = useCallback(async () => {
    // First, so that no screen shows a partner while the service is asked.
    await updateProfile(ALONE);
    await refreshUser();
  }, [updateProfile, refreshUser]);

  return { onTwained, onUntwained };
}
