import { useAnalytics } from '@/core/analytics';
import { ExploreApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';

import { cacheKeys } from '../cacheKeys';

const SHORTEST = 3;

/** Whether a term, as typed, is one to search for. */
export const isSearchable = (term = '') => term.length >= SHORTEST && term.trim() !== '';

/** What the library holds on a term. */
export function useSearchResults(term = '') {
  const analytics = useAnalytics();
  const search = async () => {
    const results = await dataOf(
      ExploreApi.search(term.trim()),
      ({ searchItemsResult }) => searchItemsResult,
    );
    analytics.track('search', { search_term: term, result: results.allItems?.length ? 1 : 0 });
    return results;
  };
  const isAsked = isSearchable(term);
  const { data, loading } = useApi(isAsked ? cacheKeys.search(term) : null, search);
  return { results: data, isSearching: isAsked && loading };
}
