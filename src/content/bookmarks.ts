import { useCallback } from 'react';

import { BookmarksApi } from '@/core/api';
import { useMutatePaginatedApi, usePagedList, useApi, useApiMutate } from '@/core/cache';
import { type ApiResult, dataOf } from '@/core/requests';
import { useShowErrorAlert } from '@/navigation/alerts';
import type {
  BookmarkEntry,
  BookmarkItemType,
  BookmarkSource,
  BookmarksCountAnswer,
} from '@contract/bookmarks';

import { cacheKeys, useChangeItem, useFindItem, type Items } from './copies';

const CACHE_KEY_COUNT = 'bookmarks_count';

/** Changes that the service hasn't answered yet: a count fetched meanwhile may lack them. */
let underway = 0;

/**
 * Marks an item in all its copies and counts it at once, and takes both back when refused. The service
 * tells afterwards how many there are, and which; a removed one stays in the list, for an undo.
 */
function useSetBookmarked() {
  const change = useChangeItem();
  const count = useEditBookmarksCounter();
  const mutate = useApiMutate();
  const mutateList = useMutatePaginatedApi();
  return useCallback(
    async (
      type: BookmarkItemType,
      id: string,
      bookmarked: boolean,
      send: () => Promise<ApiResult>,
    ) => {
      underway += 1;
      void count(bookmarked ? 'increase' : 'decrease');
      const result = await change<keyof Items>(type, id, {
        to: () => ({ bookmarked }),
        from: { bookmarked: !bookmarked },
        send,
      }).finally(() => (underway -= 1));
      if (result.isRestored) void count(bookmarked ? 'decrease' : 'increase');
      if (!underway) void mutate(CACHE_KEY_COUNT);
      if (bookmarked) void mutateList(cacheKeys.bookmarks, (pages: unknown) => pages);
      return result;
    },
    [change, count, mutate, mutateList],
  );
}

/** Removes a bookmark. The entry stays in the cached list, so that an undo finds its place. */
export function useUnbookmark() {
  const setBookmarked = useSetBookmarked();
  return useCallback(
    (id: string, type: BookmarkItemType, source: BookmarkSource) =>
      setBookmarked(type, id, false, () => BookmarksApi.unbookmark(type, id, source)),
    [setBookmarked],
  );
}

export function useUndoUnbookmark() {
  const setBookmarked = useSetBookmarked();
  return useCallback(
    (id: string, type: BookmarkItemType, source: BookmarkSource = 'undo') =>
      setBookmarked(type, id, true, () => BookmarksApi.undo(type, id, source)),
    [setBookmarked],
  );
}

interface Toggle {
  item: BookmarkEntry['item'];
  itemType: BookmarkItemType;
  source?: BookmarkSource;
  /** As the item stands now. */
  bookmarked: boolean;
}

/** Turns the bookmark of an item round. Its caller tells the user how that went. */
export function useBookmark() {
  const setBookmarked = useSetBookmarked();
  const unbookmark = useUnbookmark();
  const findItem = useFindItem();
  const addToList = useAddBookmarksItem();
  return useCallback(
    async ({ item, itemType, source = 'details', bookmarked }: Toggle) => {
      const { id } = item;
      if (bookmarked) return unbookmark(id, itemType, source);
      // Marked with all other copies, so that a refusal hides the entry again.
      const identity = { itemId: id, itemType };
      await addToList({ identity, item: { ...item, ...findItem(itemType, id) } });
      return setBookmarked(itemType, id, true, () => BookmarksApi.bookmark(itemType, id, source));
    },
    [setBookmarked, unbookmark, findItem, addToList],
  );
}

interface Options {
  item?: BookmarkEntry['item'];
  itemType: BookmarkItemType;
  /** Names the screen in the error alert. */
  source: string;
}

/** What the bookmark on an item's own screen does: turns it round, and tells when that was refused. */
export function useBookmarkButton({ item, itemType, source }: Options) {
  const toggle = useBookmark();
  const showErrorAlert = useShowErrorAlert();
  return useCallback(async () => {
    if (!item) return { success: false };
    const result = await toggle({ item, itemType, bookmarked: item.bookmarked });
    if (result.isRestored) showErrorAlert({ source, error: result.error });
    return result;
  }, [item, itemType, source, toggle, showErrorAlert]);
}

const PAGE_SIZE = 12;

const options = { pageSize: PAGE_SIZE, itemsOf: (page: BookmarkEntry[]) => page };
const fetchPage = (index: number) => dataOf(BookmarksApi.getBookmarks(index, PAGE_SIZE));

/** All that is bookmarked, and what was until the list is fetched again. */
export const useBookmarkList = () => usePagedList(cacheKeys.bookmarks, fetchPage, options);

/** Puts a new bookmark at the head of the list, unless the list holds or lacks everything already. */
function useAddBookmarksItem() {
  const mutate = useMutatePaginatedApi();
  return useCallback(
    (entry: BookmarkEntry) => {
      const { itemId } = entry.identity;
      const isSame = ({ identity }: BookmarkEntry) => identity.itemId === itemId;
      const add = (pages?: BookmarkEntry[][]) => {
        const [first, ...others] = pages ?? [];
        return first && !pages?.flat().some(isSame) ? [[entry, ...first], ...others] : pages;
      };
      return mutate(cacheKeys.bookmarks, add, false);
    },
    [mutate],
  );
}

export function useBookmarksCount() {
  const { data, loading } = useApi(CACHE_KEY_COUNT, () => dataOf(BookmarksApi.count()));
  // The count may have been stale when a bookmark was removed.
  return { count: data && Math.max(0, data.bookmarksCount), loading };
}

/** Counts a change at once, where a count is known. */
function useEditBookmarksCounter() {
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
