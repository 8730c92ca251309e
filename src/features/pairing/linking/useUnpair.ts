import { useCallback } from 'react';

import { PairingApi, ProfileApi } from '@/core/api';
import { logError } from '@/core/logging';
import { isRefused } from '@/core/requests';
import type { UnpairReason } from '@contract/pairing';

import { useTwainedEvents } from './useTwainedEvents';

const isAlone = async () => (await ProfileApi.get()).data?.pairingCompleted === false;

/** Ends the pairing for both partners. Resolves to whether that worked. */
export function useUnpair() {
  const { onUntwained } = useTwainedEvents();
  return useCallback(
    async (reason: UnpairReason) => {
      try {
        const result = await PairingApi.unpair(reason);
        // If the reply is lost, the request may still have succeeded.
        const isOver = result.error ? !isRefused(result) && (await isAlone()) : true;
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
