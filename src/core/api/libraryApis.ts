import { get, path, apiDelete, post, put } from '@/core/requests';
import type {
  BookmarkEntry,
  BookmarkItemType,
  BookmarksCountAnswer,
  BookmarkSource,
} from '@contract/bookmarks';
import { ExploreCategory } from '@contract/content';
import type {
  ExploreCategoriesAnswer,
  ExploreItemsAnswer,
  ExplorePage,
  SearchAnswer,
  AuthorAnswer,
  CollectionAnswer,
} from '@contract/explore';
import type { PreferencesAnswer, SetPreferencesRequest } from '@contract/preferences';

const itemsOf =
  (category: ExploreCategory) =>
  (id: string, { pageIndex = 0, items, pageSize }: ExplorePage = {}) =>
    get<ExploreItemsAnswer>(path('/explore/items/{category}/{id}', { category, id }), {
      pageIndex,
      ...(items && { [items]: true }),
      pageSize,
    });

export const ExploreApi = {
  categories: () => get<ExploreCategoriesAnswer>('/explore/categories/'),

  relationshipArea: itemsOf(ExploreCategory.RelationshipArea),

  contentType: itemsOf(ExploreCategory.ContentType),

  author: itemsOf(ExploreCategory.Author),

  search: (term: string) => get<SearchAnswer>(path('/explore/search/{term}', { term })),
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

  count: () => get<BookmarksCountAnswer>('/bookmarks/count'),
};

const PATH = '/conversations/recommendations/preferences';

/** The topics for which the user wants recommendations. */
export const RecommendationsApi = {
  getPreferenceTopics: () => get<PreferencesAnswer>(PATH),

  setPreferenceTopics: (preferenceTopicIds: string[]) =>
    put(PATH, { preferenceTopicIds } satisfies SetPreferencesRequest),
};

export const TopicsApi = {
  all: () => get('/topics/'),

  get: (id: string) => get(path('/topics/{id}', { id })),
};

export const CollectionApi = {
  collection: (id: string) => get<CollectionAnswer>(path('/collections/{id}', { id })),

  /** May hold fewer items than the collection's total. */
  preview: (id: string) => get<CollectionAnswer>(path('/collections/{id}/preview', { id })),
};

export const AuthorsApi = {
  get: (id: string) => get<AuthorAnswer>(path('/author/{id}', { id })),
};
