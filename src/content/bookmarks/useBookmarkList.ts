import { BookmarksApi } from '@/core/api';
import { usePagedList } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { BookmarkEntry } from '@contract/bookmarks';

import { cacheKeys } from '../items';

const PAGE_SIZE = 12;

const options = { pageSize: PAGE_SIZE, itemsOf: (page: BookmarkEntry[]) => page };
const fetchPage = (index: number) => dataOf(BookmarksApi.getBookmarks(index, PAGE_SIZE));

/** All bookmarks, and those removed since the list was last fetched. */
export const useBookmarkList = () => usePagedList(cacheKeys.bookmarks, fetchPage, options);
