import { BadgeApi } from '@/core/api';
import { useApi, useFetchIntoCache } from '@/core/cache';
import { dataOf } from '@/core/requests';

const KEY = 'key_badges_api';

export const fetchCoupleBadges = () => dataOf(BadgeApi.couple());

export function useCoupleBadges() {
  const { data, loading, error } = useApi(KEY, fetchCoupleBadges);
  return { coupleBadges: data, loading, error };
}

export const useGetCoupleBadges = () => useFetchIntoCache({ key: KEY, fetcher: fetchCoupleBadges });
