import { useCallback } from 'react';

import { BookmarksApi } from '@/core/api';
import {
  holdsPages,
  unpaginateKey,
  useApi,
  useFilterAndInvalidateCache,
  useRefetchMounted,
  type CacheUpdate,
} from '@/core/cache';
import { type ApiResult, dataOf } from '@/core/requests';
import { useShowErrorAlert } from '@/navigation/alerts';
import type {
  BookmarkEntry,
  BookmarkItemType,
  BookmarkSource,
  BookmarksCountReply,
} from '@contract/bookmarks';

import { cacheKeys, useChangeItem, useFindItem, type Items } from '../items';

const CACHE_KEY_COUNT = 'bookmarks_count';
const ALERT_SOURCE = 'bookmarks';

interface Count extends BookmarksCountReply {
  /** By id, the items that were changed since the service counted: whether they were and are bookmarked. */
  changes?: Record<string, { was: boolean; is: boolean }>;
}

const inCount = (id: string, is: boolean): CacheUpdate => ({
  matches: key => key === CACHE_KEY_COUNT,
  update: ({ changes, ...count }: Count): Count => ({
    ...count,
    changes: { ...changes, [id]: { was: !is, ...changes?.[id], is } },
  }),
});

export function useBookmarksCount() {
  const { data, loading } = useApi<Count>(CACHE_KEY_COUNT, () => dataOf(BookmarksApi.count()));
  const difference = Object.values(data?.changes ?? {}).reduce(
    (sum, { was, is }) => sum + Number(is) - Number(was),
    0,
  );
  // The service may have counted before a bookmark was removed in another window.
  return { count: data && Math.max(0, data.bookmarksCount + difference), loading };
}

/** Adds a new bookmark at the start of the list, unless it is still in there. */
const inList = (entry: BookmarkEntry): CacheUpdate => ({
  matches: key => key === cacheKeys.bookmarks,
  update(pages: BookmarkEntry[][], key) {
    const [first, ...others] = pages;
    const isSame = ({ identity }: BookmarkEntry) => identity.itemId === entry.identity.itemId;
    if (!holdsPages(key) || !first || pages.flat().some(isSame)) return pages;
    return [[entry, ...first], ...others];
  },
});

/**
 * Marks an item in all cached copies, and changes the number and the list of bookmarks. A removed bookmark stays in
 * the list, so that it can be restored.
 */
function useSetBookmarked() {
  const change = useChangeItem();
  const refetchMounted = useRefetchMounted();
  const deleteCached = useFilterAndInvalidateCache();
  return useCallback(
    async (
      type: BookmarkItemType,
      id: string,
      bookmarked: boolean,
      send: () => Promise<ApiResult>,
      { source, added }: { source?: string; added?: BookmarkEntry } = {},
    ) => {
      const result = await change<keyof Items>(type, id, {
        to: () => ({ bookmarked }),
        scope: 'bookmarked',
        send,
        source,
        also: [inCount(id, bookmarked), ...(added ? [inList(added)] : [])],
      });
      refetchMounted(key => key === CACHE_KEY_COUNT || (bookmarked && key === cacheKeys.bookmarks));
      // The service's list is shorter now, so the next page would not fit those that are cached.
      if (!bookmarked) deleteCached(key => unpaginateKey(key) === cacheKeys.bookmarks);
      return result;
    },
    [change, refetchMounted, deleteCached],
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
      setBookmarked(type, id, false, () => BookmarksApi.unbookmark(type, id, source), {
        source: ALERT_SOURCE,
      }),
    [setBookmarked],
  );
}

export function useUndoUnbookmark() {
  const setBookmarked = useSetBookmarked();
  return useCallback(
    (id: string, type: BookmarkItemType, source: BookmarkSource = 'undo') =>
      setBookmarked(type, id, true, () => BookmarksApi.undo(type, id, source), {
        source: ALERT_SOURCE,
      }),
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
  return useCallback(
    async ({ item, itemType, source = 'details', bookmarked }: Toggle) => {
      const { id } = item;
      if (bookmarked)
        return setBookmarked(itemType, id, false, () =>
          BookmarksApi.unbookmark(itemType, id, source),
        );
      const added = {
        identity: { itemId: id, itemType },
        item: { ...item, ...findItem(itemType, id), bookmarked: true },
      };
      const send = () => BookmarksApi.bookmark(itemType, id, source);
      return setBookmarked(itemType, id, true, send, { added });
    },
    [setBookmarked, findItem],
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
