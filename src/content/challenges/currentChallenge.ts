import { useMemo } from 'react';

import { ChallengeApi } from '@/core/api';
import {
  useApi,
  useCachedApi,
  useFetchIntoCache,
  type PrefetchDescriptor,
  useGetFromApiCache,
} from '@/core/cache';
import { useOnMidnight } from '@/core/hooks';
import { RequestError } from '@/core/requests';
import { store } from '@/core/store';
import { useFeatures } from '@/core/toggles';
import { processUpdatedChallenge, type FindFollowUp } from '@/navigation/postActivity';
import type { ChallengeRecord } from '@contract/challenges';

export const CHALLENGE_KEY = 'key_challenge_api';

/** Null while the service has none. */
async function fetchChallenge(): Promise<ChallengeRecord | null> {
  const result = await ChallengeApi.current();
  if (result.error && !result.notFound) throw new RequestError(result.error, result);
  return result.data ?? null;
}

export const CHALLENGE_PREFETCH: PrefetchDescriptor<ChallengeRecord | null> = {
  key: CHALLENGE_KEY,
  fetcher: fetchChallenge,
};

export function useCurrentChallenge() {
  const { data, loading, error, refresh } = useApi(CHALLENGE_KEY, fetchChallenge);
  // Each month has its own.
  useOnMidnight(() => void refresh());
  return { challenge: data ?? undefined, loading, error, refresh };
}

/** Never fetches. */
export const useCachedChallenge = () => useCachedApi<ChallengeRecord>(CHALLENGE_KEY);

export const useGetChallenge = () => useFetchIntoCache(CHALLENGE_PREFETCH);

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
