import { useRef } from 'react';

import type { ToastHandle } from './BookmarkStatusToast';

/** Lets the screen's `BookmarkSuccessToast` confirm what the bookmark button has done. */
export function useBookmarkToast(bookmark: () => Promise<{ success: boolean }>) {
  const toast = useRef<Pick<ToastHandle, 'show'>>(null);
  const toggleBookmark = async () => {
    if ((await bookmark()).success) toast.current?.show();
  };
  return { toast, toggleBookmark };
}
