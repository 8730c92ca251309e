import { useCallback } from 'react';

import { useChangeItem, useFindItem, type Items } from '@/content/copies';
import { BookmarksApi } from '@/core/api';
import type { ApiResult } from '@/core/requests';
import type { BookmarkEntry, BookmarkItemType, BookmarkSource } from '@contract/bookmarks';

import { useAddBookmarksItem } from './useBookmarkList';
import { useEditBookmarksCounter } from './useBookmarksCount';

/** Marks an item in all its copies, its counter and the list at once, and takes all back when refused. */
function useSetBookmarked() {
  const change = useChangeItem();
  const count = useEditBookmarksCounter();
  return useCallback(
    async (
      type: BookmarkItemType,
      id: string,
      bookmarked: boolean,
      send: () => Promise<ApiResult>,
    ) => {
      void count(bookmarked ? 'increase' : 'decrease');
      const result = await change<keyof Items>(type, id, {
        to: () => ({ bookmarked }),
        from: { bookmarked: !bookmarked },
        send,
      });
      if (result.isRestored) void count(bookmarked ? 'decrease' : 'increase');
      return result;
    },
    [change, count],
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
