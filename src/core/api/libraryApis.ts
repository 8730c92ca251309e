import { get, path, apiDelete, post, put } from '@/core/requests';
import type {
  BookmarkEntry,
  BookmarkItemType,
  BookmarksCountReply,
  BookmarkSource,
} from '@contract/bookmarks';
import { ExploreCategory } from '@contract/content';
import type {
  ExploreCategoriesReply,
  ExploreItemsReply,
  ExplorePage,
  SearchReply,
  AuthorReply,
  CollectionReply,
} from '@contract/explore';
import type { PreferencesReply, SetPreferencesRequest } from '@contract/preferences';

const itemsOf =
  (category: ExploreCategory) =>
  (id: string, { pageIndex = 0, items, pageSize }: ExplorePage = {}) =>
    get<ExploreItemsReply>(path('/explore/items/{category}/{id}', { category, id }), {
      pageIndex,
      ...(items && { [items]: true }),
      pageSize,
    });

export const ExploreApi = {
  categories: () => get<ExploreCategoriesReply>('/explore/categories/'),

  relationshipArea: itemsOf(ExploreCategory.RelationshipArea),

  contentType: itemsOf(ExploreCategory.ContentType),

  author: itemsOf(ExploreCategory.Author),

  search: (term: string) => get<SearchReply>(path('/explore/search/{term}', { term })),
};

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

  count: () => get<BookmarksCountReply>('/bookmarks/count'),
};

const PATH = '/conversations/recommendations/preferences';

/** The topics for which the user wants recommendations. */
export const RecommendationsApi = {
  getPreferenceTopics: () => get<PreferencesReply>(PATH),

  setPreferenceTopics: (preferenceTopicIds: string[]) =>
    put(PATH, { preferenceTopicIds } satisfies SetPreferencesRequest),
};

export const TopicsApi = {
  all: () => get('/topics/'),

  get: (id: string) => get(path('/topics/{id}', { id })),
};

export const CollectionApi = {
  collection: (id: string) => get<CollectionReply>(path('/collections/{id}', { id })),

  /** May hold fewer items than the collection's total. */
  preview: (id: string) => get<CollectionReply>(path('/collections/{id}/preview', { id })),
};

export const AuthorsApi = {
  get: (id: string) => get<AuthorReply>(path('/author/{id}', { id })),
};
