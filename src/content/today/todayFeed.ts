import { useMemo } from 'react';

import { TodayApi } from '@/core/api';
import { useApi, type PrefetchDescriptor } from '@/core/cache';
import { t } from '@/core/texts';
import { TodayItemType, type TodayItem } from '@contract/content';

import { cacheKeys } from '../copies';
import { isTodayItemType } from '../rules';
import { useSpecialDates } from '../specialDates';

/** Null when the answer holds no list. */
async function fetchFeed(): Promise<TodayItem[] | null> {
  const { data, error } = await TodayApi.today();
  if (!data) throw new Error(error ?? t('misc.error_page_load_message'));
  return data.today?.filter(({ type }) => isTodayItemType(type)) ?? null;
}

export const TODAY_PREFETCH: PrefetchDescriptor<TodayItem[] | null> = {
  key: cacheKeys.today,
  fetcher: fetchFeed,
};

const ANNIVERSARY: TodayItem = { type: TodayItemType.HappyAnniversary, item: null, first: false };

/** What the Today tab shows, in the order of the service. */
export function useTodayTab() {
  const { data, loading, isValidating, error, refresh } = useApi(cacheKeys.today, fetchFeed);
  const { isOurAnniversaryToday } = useSpecialDates();

  const today = useMemo(() => {
    if (!Array.isArray(data)) return undefined;
    const entries = data.map((entry, index) => ({ ...entry, first: index === 0 }));
    return isOurAnniversaryToday ? [ANNIVERSARY, ...entries] : entries;
  }, [data, isOurAnniversaryToday]);
  return { today, loading, isValidating, error, refresh };
}
