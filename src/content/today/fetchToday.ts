import { TodayApi } from '@/core/api';
import type { PrefetchDescriptor } from '@/core/cache';
import { formatDate } from '@/core/dates';
import { RequestError } from '@/core/requests';
import { ItemKeys, setItem } from '@/core/settings';
import { t } from '@/core/texts';
import type { TodayItem } from '@contract/content';

import { cacheKeys } from '../items';
import { isTodayItemType } from '../rules';

/** Null when the answer holds no list. */
async function fetchFeed(): Promise<TodayItem[] | null> {
  const day = formatDate(Date.now());
  const result = await TodayApi.today();
  if (result.error) throw new RequestError(result.error, result);
  if (!result.data) throw new Error(t('misc.error_page_load_message'));
  setItem(ItemKeys.feedDay, day);
  return result.data.today?.filter(({ type }) => isTodayItemType(type)) ?? null;
}

/** Requested while the app starts, so this file must not import code that only screens need. */
export const TODAY_PREFETCH: PrefetchDescriptor<TodayItem[] | null> = {
  key: cacheKeys.today,
  fetcher: fetchFeed,
};
