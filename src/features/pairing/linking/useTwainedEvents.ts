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

/** Updates the app when the user gains or loses their partner. */
export function useTwainedEvents() {
  const updateProfile = useUpdateProfile();
  const refreshUser = useRefreshUser();

  /** `except` names a reply that already includes the partner. */
  const onTwained = useCallback((except?: ApiCacheKey) => refreshUser(true, except), [refreshUser]);
  const onUntwained = useCallback(async () => {
    // First, so that no screen shows a partner while the service is asked.
    await updateProfile(ALONE);
    await refreshUser();
  }, [updateProfile, refreshUser]);

  return { onTwained, onUntwained };
}
