import { useEffect, useMemo, useRef } from 'react';

import { useBookmarkList, useUnbookmark, useUndoUnbookmark } from '@/content/bookmarks';
import type { ToastHandle } from '@/features/shared';
import { BookmarkItemType, type BookmarkEntry } from '@contract/bookmarks';

/** The service may know kinds that this version of the app doesn't. */
const kinds = new Set<string>(Object.values(BookmarkItemType));

const isShown = ({ identity, item }: BookmarkEntry) =>
  Boolean(item?.bookmarked) && kinds.has(identity.itemType);

/** The bookmarked items, and a function that restores the one removed last. */
export function useFavourites() {
  const { items, hasMore, onNextPage, ...list } = useBookmarkList();
  const unbookmark = useUnbookmark();
  const undoUnbookmark = useUndoUnbookmark();
  const toast = useRef<ToastHandle>(null);
  const removed = useRef<BookmarkEntry['identity']>(undefined);

  // A removed item stays in the cached list, so that an undo restores it in its old place.
  const favourites = useMemo(() => items?.filter(isShown), [items]);
  const isUsedUp = favourites?.length === 0 && hasMore;
  useEffect(() => {
    if (isUsedUp) onNextPage();
  }, [isUsedUp, onNextPage]);

  const remove = async ({ identity }: BookmarkEntry) => {
    const { success } = await unbookmark(identity.itemId, identity.itemType, 'bookmarks');
    if (!success) return;
    removed.current = identity;
    toast.current?.show();
  };
  const undo = async () => {
    if (!removed.current) return;
    toast.current?.hide();
    const { success } = await undoUnbookmark(removed.current.itemId, removed.current.itemType);
    // Lets the user try again.
    if (!success) toast.current?.show();
  };
  return { ...list, favourites: isUsedUp ? undefined : favourites, toast, remove, undo };
}
