import { useCallback } from 'react';

import { BadgeApi } from '@/core/api';
import { useApi, useApiMutate } from '@/core/cache';
import { dataOf } from '@/core/requests';

const KEY = 'key_badges_api';

export const fetchCoupleBadges = () => dataOf(BadgeApi.couple());

export function useCoupleBadges() {
  const { data, loading, error } = useApi(KEY, fetchCoupleBadges);
  return { coupleBadges: data, loading, error };
}

/** Fetches the badges and updates the cache. Null if that fails; then the cache stays as it is. */
export function useGetCoupleBadges() {
  const mutate = useApiMutate();
  return useCallback(async () => {
    try {
      const badges = await fetchCoupleBadges();
      await mutate(KEY, badges, false);
      return badges;
    } catch {
      return null;
    }
  }, [mutate]);
}
