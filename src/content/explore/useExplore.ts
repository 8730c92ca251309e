import { ExploreApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';

import { cacheKeys } from '../items';

/** The relationship areas, content types and experts by which the library is sorted. */
export const EXPLORE_PREFETCH = {
  key: cacheKeys.exploreCategories,
  fetcher: () => dataOf(ExploreApi.categories(), ({ exploreCategories }) => exploreCategories),
};

export const useExplore = () => useApi(EXPLORE_PREFETCH.key, EXPLORE_PREFETCH.fetcher);
