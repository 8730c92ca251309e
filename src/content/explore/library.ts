import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { ExploreApi, AuthorsApi, CollectionApi } from '@/core/api';
import { useGetFromApiCache, usePagedList, useApi, useSeed } from '@/core/cache';
import { dataOf, RequestError } from '@/core/requests';
import {
  ExploreCategory,
  type ExploreItemsResult,
  type ItemLists,
  type CollectionRecord,
} from '@contract/content';
import type { ExploreCategories } from '@contract/explore';

import { cacheKeys } from '../items';
import { useGetCachedTodayCollections } from '../today';

const PAGE_SIZE = 12;

const fetchers = {
  [ExploreCategory.RelationshipArea]: ExploreApi.relationshipArea,
  [ExploreCategory.ContentType]: ExploreApi.contentType,
  [ExploreCategory.Author]: ExploreApi.author,
};

function fetchItems(category: ExploreCategory, ...request: Parameters<typeof ExploreApi.author>) {
  // The category may come from an address.
  if (!(category in fetchers)) throw new RequestError(`Unknown category ${category}`);
  return fetchers[category](...request);
}

export type CategoryHead = Omit<ExploreItemsResult, keyof ItemLists>;

/** What the explore overview already has of a category, shown until its first page has loaded. */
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

/** One list of a category: a relationship area, a content type or an expert. */
export function useExploreCategory(id: string, category: ExploreCategory, list: keyof ItemLists) {
  const getFromCache = useGetFromApiCache();
  const itemsOf = useCallback((page: ExploreItemsResult) => page[list], [list]);
  const { firstPage, ...paged } = usePagedList(
    cacheKeys.exploreItems(category, id, list),
    pageIndex =>
      dataOf(
        fetchItems(category, id, { pageIndex, items: list, pageSize: PAGE_SIZE }),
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

export const useExpert = (id: string) =>
  useApi(`expert_${id}`, () => dataOf(AuthorsApi.get(id), ({ author }) => author));

/** A whole collection. Until it has loaded, the items from its preview or from Today. */
export function useCollection(id: string) {
  const getFromCache = useGetFromApiCache();
  const getTodayCollections = useGetCachedTodayCollections();
  const findCopy = useCallback(
    () =>
      getFromCache<CollectionRecord>(cacheKeys.collectionPreview(id)) ??
      getTodayCollections().find(collection => collection.id === id),
    [getFromCache, getTodayCollections, id],
  );
  useSeed(cacheKeys.collection(id), findCopy);
  return useApi(cacheKeys.collection(id), () =>
    dataOf(CollectionApi.collection(id), ({ collection }) => collection),
  );
}

/** A collection's first items. */
export const useCollectionPreview = (id: string) =>
  useApi(cacheKeys.collectionPreview(id), () =>
    dataOf(CollectionApi.preview(id), ({ collection }) => collection),
  );

const MIN_LENGTH = 3;

/** Whether the input is long enough to search for. */
export const isSearchable = (term = '') => term.length >= MIN_LENGTH && term.trim() !== '';

/** The library's items that match a search term. */
export function useSearchResults(term = '') {
  const analytics = useAnalytics();
  const search = async () => {
    const results = await dataOf(
      ExploreApi.search(term.trim()),
      ({ searchItemsResult }) => searchItemsResult,
    );
    analytics.track('search', { search_term: term, result: results.allItems?.length ? 1 : 0 });
    return results;
  };
  const isAsked = isSearchable(term);
  const { data, loading } = useApi(isAsked ? cacheKeys.search(term) : null, search, {
    // The user may come back from answering one of the results, which puts it into another list.
    focusThrottleInterval: 0,
  });
  return { results: data, isSearching: isAsked && loading };
}
