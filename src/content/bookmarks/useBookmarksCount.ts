import { useCallback } from 'react';

import { BookmarksApi } from '@/core/api';
import { useApi, useApiMutate } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { BookmarksCountAnswer } from '@contract/bookmarks';

const CACHE_KEY_COUNT = 'bookmarks_count';

export function useBookmarksCount() {
  const { data, loading } = useApi(CACHE_KEY_COUNT, () => dataOf(BookmarksApi.count()));
  // The count may have been stale when a bookmark was removed.
  return { count: data && Math.max(0, data.bookmarksCount), loading };
}

/** Counts a change at once; what isn't cached yet is fetched with the change in it. */
export function useEditBookmarksCounter() {
  const mutate = useApiMutate();
  return useCallback(
    (direction: 'increase' | 'decrease') =>
      mutate(
        CACHE_KEY_COUNT,
        (old?: BookmarksCountAnswer) =>
          old && { bookmarksCount: old.bookmarksCount + (direction === 'increase' ? 1 : -1) },
        false,
      ),
    [mutate],
  );
}
