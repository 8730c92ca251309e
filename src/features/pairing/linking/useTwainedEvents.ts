import { useCallback } from 'react';

import type { ApiCacheKey } from '@/core/cache';
import { changeProfile } from '@/core/profile';
import { useRefreshUser } from '@/features/accounts';

const ALONE = {
  pairingCompleted: false,
  partnerUserId: undefined,
  partnerName: undefined,
  partnerImg: undefined,
};

/** Updates the app when the user gains or loses their partner. */
export function useTwainedEvents() {
  const refreshUser = useRefreshUser();

  /** `except` names a reply that already includes the partner. */
  const onTwained = useCallback((except?: ApiCacheKey) => refreshUser(true, except), [refreshUser]);
  const onUntwained = useCallback(async () => {
    // Update the profile first, so that no screen shows the former partner during the request.
    await changeProfile(ALONE);
    await refreshUser();
  }, [refreshUser]);

  return { onTwained, onUntwained };
}
