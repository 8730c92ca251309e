import { useMemo } from 'react';

import { useGetFromApiCache } from '@/core/cache';
import { store } from '@/core/store';
import { useFeatures } from '@/core/toggles';
import { processUpdatedChallenge, type FindFollowUp } from '@/navigation/postActivity';
import type { ChallengeRecord } from '@contract/challenges';

import { CHALLENGE_KEY, useGetChallenge } from './currentChallenge';

/** Tells how far a completed activity has brought the user in the challenge. */
export function useFindChallengeProgress(): FindFollowUp {
  const { hasChallenges, hasConnectionMeter } = useFeatures();
  const getFromCache = useGetFromApiCache();
  const getChallenge = useGetChallenge();
  return useMemo(
    () => async () => {
      if (!hasChallenges || hasConnectionMeter) return;
      const prevChallenge = getFromCache<ChallengeRecord | null>(CHALLENGE_KEY);
      const challenge = await getChallenge();
      if (!prevChallenge || !challenge) return;
      return () => void store.dispatch(processUpdatedChallenge({ prevChallenge, challenge }));
    },
    [hasChallenges, hasConnectionMeter, getFromCache, getChallenge],
  );
}
