import { useCallback } from 'react';

import { PairingApi, ProfileApi } from '@/core/api';
import type { ApiCacheKey } from '@/core/cache';
import { logError } from '@/core/logging';
import { changeProfile } from '@/core/profile';
import { useRefreshUser } from '@/features/accounts';
import type { UnpairReason } from '@contract/pairing';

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

const isAlone = async () => (await ProfileApi.get()).data?.pairingCompleted === false;

/** Ends the pairing for both partners. Resolves to whether that worked. */
export function useUnpair() {
  const { onUntwained } = useTwainedEvents();
  return useCallback(
    async (reason: UnpairReason) => {
      try {
        const { error, status } = await PairingApi.unpair(reason);
        // Without a reply, the request may still have succeeded.
        const isOver = error ? !status && (await isAlone()) : true;
        if (isOver) await onUntwained();
        return isOver;
      } catch (error) {
        logError(error, 'error unpairing');
        return false;
      }
    },
    [onUntwained],
  );
}
