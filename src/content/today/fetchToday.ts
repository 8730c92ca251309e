import { TodayApi } from '@/core/api';
import type { PrefetchDescriptor } from '@/core/cache';
import { t } from '@/core/texts';
import type { TodayItem } from '@contract/content';

import { cacheKeys } from '../copies';
import { isTodayItemType } from '../rules';

/** Null when the answer holds no list. */
async function fetchFeed(): Promise<TodayItem[] | null> {
  const { data, error } = await TodayApi.today();
  if (!data) throw new Error(error ?? t('misc.error_page_load_message'));
  return data.today?.filter(({ type }) => isTodayItemType(type)) ?? null;
}

/** Asked for while the app starts, so it stands apart from what needs the app's screens. */
export const TODAY_PREFETCH: PrefetchDescriptor<TodayItem[] | null> = {
  key: cacheKeys.today,
  fetcher: fetchFeed,
};
