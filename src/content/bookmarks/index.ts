export {
  useBookmark,
  useBookmarkButton,
  useBookmarksCount,
  useUnbookmark,
  useUndoUnbookmark,
} from './bookmarks';
export { useBookmarkList } from './useBookmarkList';
