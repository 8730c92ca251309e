import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { PairingApi } from '@/core/api';
import { changeProfile } from '@/core/profile';
import { store } from '@/core/store';
import type { PairRequest } from '@contract/pairing';

import { judgePairing } from './pairingRules';
import { useTwainedEvents } from './useTwainedEvents';

/** Fetches whether the user has a partner by now, and updates the profile. */
function useFindPartner() {
  const { onTwained } = useTwainedEvents();
  return useCallback(async () => {
    const { data } = await PairingApi.status();
    if (!data) return 'unknown';
    if (!data.pairingCompleted) return 'single';
    await changeProfile({ pairingCompleted: true });
    await onTwained();
    return 'linked';
  }, [onTwained]);
}

type PairResult =
  /** `knownPartner` is set if the user already had a partner, who may not be the owner of the code. */
  | { completed: true; partnerName?: string; knownPartner?: string }
  /** `isInvalid` means that the code is wrong. Otherwise it can be tried again. */
  | { completed: false; isInvalid: boolean; error?: string };

/** Pairs the user with the owner of a code. `linkCode` is the code from an invitation link. */
export function usePairWith() {
  const analytics = useAnalytics();
  const { onTwained } = useTwainedEvents();
  const findPartner = useFindPartner();

  return useCallback(
    async (
      pairingCode: string,
      linkCode?: string,
      mode?: PairRequest['mode'],
    ): Promise<PairResult> => {
      // Events never contain a code, as whoever reads it can pair with its owner.
      const link = linkCode ? { code_match: linkCode === pairingCode } : undefined;
      analytics.track('pairing_partner_code_entered', link);

      const result = await PairingApi.pair(pairingCode, mode);
      const { verdict, event, reason } = judgePairing(result);
      if (event) analytics.track(event, reason && { reason });

      const { data, error } = result;
      if (verdict === 'linked' && data) {
        const { partnerName, partnerUserId } = data;
        await changeProfile({ pairingCompleted: true, partnerName, partnerUserId });
        await onTwained();
        return { completed: true, partnerName };
      }
      if (verdict === 'refused') return { completed: false, isInvalid: true, error };
      const status = await findPartner();
      if (status === 'linked')
        return { completed: true, knownPartner: store.getState().profile.partnerName };
      // The user has no partner, so "already linked" refers to the owner of the code.
      const isInvalid = status === 'single' && reason === 'already_twained';
      return { completed: false, isInvalid, error };
    },
    [analytics, onTwained, findPartner],
  );
}
