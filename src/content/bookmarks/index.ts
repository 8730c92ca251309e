export { useBookmark, useUnbookmark, useUndoUnbookmark } from './useBookmark';
export { useBookmarkButton } from './useBookmarkButton';
export { useBookmarkList } from './useBookmarkList';
export { useBookmarksCount, useEditBookmarksCounter } from './useBookmarksCount';
