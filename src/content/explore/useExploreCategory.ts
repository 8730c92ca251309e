import { useCallback } from 'react';

import { ExploreApi } from '@/core/api';
import { useGetFromApiCache, usePagedList } from '@/core/cache';
import { dataOf } from '@/core/requests';
import { ExploreCategory, type ExploreItemsResult, type ItemLists } from '@contract/content';
import type { ExploreCategories } from '@contract/explore';

import { cacheKeys } from '../cacheKeys';

const PAGE_SIZE = 12;

const fetchItems = {
  [ExploreCategory.RelationshipArea]: ExploreApi.relationshipArea,
  [ExploreCategory.ContentType]: ExploreApi.contentType,
  [ExploreCategory.Author]: ExploreApi.author,
};

export type CategoryHead = Omit<ExploreItemsResult, keyof ItemLists>;

/** What the overview knows of a category before its first page has come. */
function headIn(
  { authors, contentTypes, relationshipAreas }: ExploreCategories,
  category: ExploreCategory,
  id: string,
): CategoryHead | undefined {
  if (category === ExploreCategory.Author) {
    const author = authors?.authors.find(one => one.id === id);
    return author && { title: author.name, subtitle: author.headline, image: author.image };
  }
  const entries =
    category === ExploreCategory.ContentType
      ? contentTypes?.contentTypes
      : relationshipAreas?.relationshipAreas;
  const entry = entries?.find(one => one.id === id);
  if (!entry) return undefined;
  const { title, description = '', image, color } = entry;
  return { title, subtitle: description, image, color };
}

/** One list of an area, a kind of content or an expert. */
export function useExploreCategory(id: string, category: ExploreCategory, list: keyof ItemLists) {
  const getFromCache = useGetFromApiCache();
  const itemsOf = useCallback((page: ExploreItemsResult) => page[list], [list]);
  const { firstPage, ...paged } = usePagedList(
    cacheKeys.exploreItems(category, id, list),
    pageIndex =>
      dataOf(
        fetchItems[category](id, { pageIndex, items: list, pageSize: PAGE_SIZE }),
        ({ exploreItemsResult }) => exploreItemsResult,
      ),
    { pageSize: PAGE_SIZE, itemsOf },
  );
  const overview = getFromCache<ExploreCategories>(cacheKeys.exploreCategories);
  const head: CategoryHead | undefined =
    firstPage ?? (overview ? headIn(overview, category, id) : undefined);
  const [first] = firstPage?.allItems ?? [];
  const author = first?.item && 'author' in first.item ? first.item.author : undefined;
  return { ...paged, head, color: (head?.color ?? author?.color)?.hex };
}
