export { useBookmark, useUnbookmark, useUndoUnbookmark } from './useBookmark';
export { useBookmarkList } from './useBookmarkList';
export { useBookmarksCount, useEditBookmarksCounter } from './useBookmarksCount';
