import { get, path } from '@/core/requests';
import { ExploreCategory } from '@contract/content';
import type {
  ExploreCategoriesAnswer,
  ExploreItemsAnswer,
  ExplorePage,
  SearchAnswer,
} from '@contract/explore';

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
