import { useCallback } from 'react';

import { BookmarksApi } from '@/core/api';
import { useMutatePaginatedApi, usePagedList } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { BookmarkEntry } from '@contract/bookmarks';

const CACHE_KEY_LIST = 'bookmarks_list';
const PAGE_SIZE = 12;

const options = { pageSize: PAGE_SIZE, itemsOf: (page: BookmarkEntry[]) => page };
const fetchPage = (index: number) => dataOf(BookmarksApi.getBookmarks(index, PAGE_SIZE));

/** All that is bookmarked, and what was until the list is fetched again. */
export const useBookmarkList = () => usePagedList(CACHE_KEY_LIST, fetchPage, options);

/** Puts a new bookmark at the head of the list, unless the list holds or lacks everything already. */
export function useAddBookmarksItem() {
  const mutate = useMutatePaginatedApi();
  return useCallback(
    (entry: BookmarkEntry) => {
      const { itemId } = entry.identity;
      const isSame = ({ identity }: BookmarkEntry) => identity.itemId === itemId;
      const add = (pages?: BookmarkEntry[][]) => {
        const [first, ...others] = pages ?? [];
        return first && !pages?.flat().some(isSame) ? [[entry, ...first], ...others] : pages;
      };
      return mutate(CACHE_KEY_LIST, add, false);
    },
    [mutate],
  );
}
