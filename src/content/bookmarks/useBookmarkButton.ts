import { useCallback } from 'react';

import { useShowErrorAlert } from '@/navigation/alerts';
import type { BookmarkEntry, BookmarkItemType } from '@contract/bookmarks';

import { useBookmark } from './useBookmark';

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
    if (result.error) showErrorAlert({ source, error: result.error });
    return result;
  }, [item, itemType, source, toggle, showErrorAlert]);
}
