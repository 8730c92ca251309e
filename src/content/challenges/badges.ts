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

/** Fetches the badges for all who show them; null when that fails, which changes nothing. */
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
