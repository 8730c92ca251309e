import { apiDelete, get, path, post } from '@/core/requests';
import type {
  BookmarkEntry,
  BookmarkItemType,
  BookmarksCountAnswer,
  BookmarkSource,
} from '@contract/bookmarks';

const pathOf = (type: BookmarkItemType, id: string) => path('/bookmarks/{type}/{id}', { type, id });

export const BookmarksApi = {
  getBookmarks: (pageIndex = 0, pageSize?: number) =>
    get<BookmarkEntry[]>('/bookmarks', { pageIndex, pageSize }),

  bookmark: (type: BookmarkItemType, id: string, source: BookmarkSource) =>
    post(pathOf(type, id), { source }),

  unbookmark: (type: BookmarkItemType, id: string, source: BookmarkSource) =>
    apiDelete(pathOf(type, id), { data: { source } }),

  undo: (type: BookmarkItemType, id: string, source: BookmarkSource) =>
    post(path('/bookmarks/{type}/{id}/undo', { type, id }), { source }),

  count: () => get<BookmarksCountAnswer>('/bookmarks/count'),
};
