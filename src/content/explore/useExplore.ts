import { ExploreApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';

import { cacheKeys } from '../copies';

/** The areas, kinds and experts that the library is sorted by. */
export const EXPLORE_PREFETCH = {
  key: cacheKeys.exploreCategories,
  fetcher: () => dataOf(ExploreApi.categories(), ({ exploreCategories }) => exploreCategories),
};

export const useExplore = () => useApi(EXPLORE_PREFETCH.key, EXPLORE_PREFETCH.fetcher);
