import { useMemo } from 'react';

import { useApi, useRefetchOnReturn } from '@/core/cache';
import { TodayItemType, type TodayItem } from '@contract/content';

import { useSpecialDates } from '../specialDates';
import { TODAY_PREFETCH } from './fetchToday';

const ANNIVERSARY: TodayItem = { type: TodayItemType.HappyAnniversary, item: null, first: false };

/** What the Today tab shows, in the order of the service. */
export function useTodayTab() {
  const { data, loading, isValidating, error, refresh } = useApi(
    TODAY_PREFETCH.key,
    TODAY_PREFETCH.fetcher,
  );
  useRefetchOnReturn(refresh);
  const { isOurAnniversaryToday } = useSpecialDates();

  const today = useMemo(() => {
    if (!Array.isArray(data)) return undefined;
    const entries = data.map((entry, index) => ({ ...entry, first: index === 0 }));
    return isOurAnniversaryToday ? [ANNIVERSARY, ...entries] : entries;
  }, [data, isOurAnniversaryToday]);
  return { today, loading, isValidating, error, refresh };
}
