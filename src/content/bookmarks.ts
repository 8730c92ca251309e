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
const ALERT_SOURCE = 'bookmarks';

/** The number of unconfirmed changes. A count that is fetched meanwhile may lack them. */
let pendingChanges = 0;

/**
 * Optimistic update: marks an item in all cached copies and changes the count at once, and reverts both
 * if the request fails. Then the count and the list are fetched again. A removed bookmark stays in the
 * list, so that it can be restored.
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
      /** Names the caller in the error alert. Without it, the caller tells the user. */
      alertSource?: string,
    ) => {
      pendingChanges += 1;
      void count(bookmarked ? 'increase' : 'decrease');
      const result = await change<keyof Items>(type, id, {
        to: () => ({ bookmarked }),
        scope: 'bookmarked',
        send,
        source: alertSource,
      }).finally(() => (pendingChanges -= 1));
      if (result.isReverted) void count(bookmarked ? 'decrease' : 'increase');
      if (!pendingChanges) void mutate(CACHE_KEY_COUNT);
      if (bookmarked) void mutateList(cacheKeys.bookmarks, (pages: unknown) => pages);
      return result;
    },
    [change, count, mutate, mutateList],
  );
}

/**
 * Removes a bookmark, or shows an alert. Its entry stays in the cached list, so that an undo restores it in
 * place.
 */
export function useUnbookmark() {
  const setBookmarked = useSetBookmarked();
  return useCallback(
    (id: string, type: BookmarkItemType, source: BookmarkSource) =>
      setBookmarked(type, id, false, () => BookmarksApi.unbookmark(type, id, source), ALERT_SOURCE),
    [setBookmarked],
  );
}

export function useUndoUnbookmark() {
  const setBookmarked = useSetBookmarked();
  return useCallback(
    (id: string, type: BookmarkItemType, source: BookmarkSource = 'undo') =>
      setBookmarked(type, id, true, () => BookmarksApi.undo(type, id, source), ALERT_SOURCE),
    [setBookmarked],
  );
}

interface Toggle {
  item: BookmarkEntry['item'];
  itemType: BookmarkItemType;
  source?: BookmarkSource;
  /** The item's current state. */
  bookmarked: boolean;
}

/** Toggles an item's bookmark. The caller tells the user about the outcome. */
export function useBookmark() {
  const setBookmarked = useSetBookmarked();
  const findItem = useFindItem();
  const addToList = useAddBookmarksItem();
  return useCallback(
    async ({ item, itemType, source = 'details', bookmarked }: Toggle) => {
      const { id } = item;
      if (bookmarked)
        return setBookmarked(itemType, id, false, () =>
          BookmarksApi.unbookmark(itemType, id, source),
        );
      // Marked together with all other copies, so that a failed request hides the entry again.
      const identity = { itemId: id, itemType };
      await addToList({ identity, item: { ...item, ...findItem(itemType, id) } });
      return setBookmarked(itemType, id, true, () => BookmarksApi.bookmark(itemType, id, source));
    },
    [setBookmarked, findItem, addToList],
  );
}

interface Options {
  item?: BookmarkEntry['item'];
  itemType: BookmarkItemType;
  /** Names the screen in the error alert. */
  source: string;
}

/** The bookmark button on an item's own screen. Shows an alert when the request fails. */
export function useBookmarkButton({ item, itemType, source }: Options) {
  const toggle = useBookmark();
  const showErrorAlert = useShowErrorAlert();
  return useCallback(async () => {
    if (!item) return { success: false };
    const result = await toggle({ item, itemType, bookmarked: item.bookmarked });
    if (result.isReverted) showErrorAlert({ source, error: result.error });
    return result;
  }, [item, itemType, source, toggle, showErrorAlert]);
}

const PAGE_SIZE = 12;

const options = { pageSize: PAGE_SIZE, itemsOf: (page: BookmarkEntry[]) => page };
const fetchPage = (index: number) => dataOf(BookmarksApi.getBookmarks(index, PAGE_SIZE));

/** All bookmarks, and those removed since the list was last fetched. */
export const useBookmarkList = () => usePagedList(cacheKeys.bookmarks, fetchPage, options);

/** Adds a new bookmark to the start of the cached list, unless it is in there or no list is cached. */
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

/** Changes the cached count at once, if there is one. */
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
