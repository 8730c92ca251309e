import { useCallback } from 'react';

import { ChallengeApi } from '@/core/api';
import { useApi, useApiMutate, useCachedApi, type PrefetchDescriptor } from '@/core/cache';
import { RequestError } from '@/core/requests';
import type { ChallengeRecord } from '@contract/challenges';

export const CHALLENGE_KEY = 'key_challenge_api';

/** Null while the service has none. */
export async function fetchChallenge(): Promise<ChallengeRecord | null> {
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
  return { challenge: data ?? undefined, loading, error, refresh };
}

/** Never fetches. */
export const useCachedChallenge = () => useCachedApi<ChallengeRecord>(CHALLENGE_KEY);

/** Fetches the challenge for all who show it; null when that fails, which changes nothing. */
export function useGetChallenge() {
  const mutate = useApiMutate();
  return useCallback(async () => {
    try {
      const challenge = await fetchChallenge();
      await mutate(CHALLENGE_KEY, challenge, false);
      return challenge;
    } catch {
      return null;
    }
  }, [mutate]);
}
