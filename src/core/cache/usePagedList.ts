import { dequal } from 'dequal/lite';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { unstable_serialize as serialize } from 'swr';
import useSWRInfinite, { unstable_serialize } from 'swr/infinite';

import { type ApiCacheKey, holdsPages, unpaginateKey } from './cacheKeys';
import type { PersistentCache } from './persistentCache';
import { useRevalidateOnEvents } from './useApi';
import { useApiCache, useApiMutate, useOptimisticData } from './useApiCache';

/** Under this key SWR caches the array of all loaded pages. */
const pagesKey = (key: ApiCacheKey) => unstable_serialize(() => [0, unpaginateKey(key)]);

/** How many pages are loaded when a list is opened again, however far the user had scrolled before. */
const MAX_PAGES_AT_START = 3;

/** The loaded pages of a list with pending updates. `hasMore` decides whether another page may follow. */
function usePages<Page>(
  key: ApiCacheKey,
  fetchPage: (index: number, key: ApiCacheKey) => Promise<Page>,
  hasMore: (previous: Page | null) => boolean,
) {
  const cache = useApiCache();
  useMemo(() => cache.limitPages(pagesKey(key), MAX_PAGES_AT_START), [cache, key]);

  const { data, error, isValidating, mutate, size, setSize } = useSWRInfinite<Page, unknown>(
    (index: number, previous: Page | null) => (hasMore(previous) ? [index, key] : null),
    ([index, listKey]: [number, ApiCacheKey]) => fetchPage(index, listKey),
    { revalidateOnMount: true },
  );
  useRevalidateOnEvents(mutate, undefined, `pages of ${key}`);
  const pages = useOptimisticData(data, pagesKey(key));
  const isNextMissing = pages !== undefined && size > pages.length;
  return {
    pages,
    error,
    isValidating,
    /** Also after a failure: SWR repeats the request after a growing delay, and when the network is back. */
    isAwaitingNext: isNextMissing && (isValidating || Boolean(error)),
    mutate,
    setSize,
  };
}

interface PagedListOptions<Page, Item> {
  pageSize: number;
  /** Should be memoised, as the items are collected again whenever it changes. */
  itemsOf: (page: Page) => Item[] | undefined;
}

/**
 * An item that is added or removed at the top of a list moves all others. So if the first page has changed, the
 * other pages no longer fit it. SWR fetches them again when they aren't cached.
 */
function deleteOutdatedPages(cache: PersistentCache, key: ApiCacheKey, firstPage: unknown) {
  const firstKey = serialize([0, key]);
  if (dequal(firstPage, cache.peek(firstKey)?.data)) return;
  for (const name of cache.keys())
    if (name !== firstKey && !holdsPages(name) && unpaginateKey(name) === key) cache.delete(name);
}

/** The next page is requested when the end of the list is this many screens away. */
const SCREENS_AHEAD = 2;

/**
 * A list that is loaded page by page. A page that isn't full is the last one. Pass `listProps` to the `List`
 * component.
 */
export function usePagedList<Page, Item>(
  key: ApiCacheKey,
  fetchPage: (pageIndex: number) => Promise<Page>,
  { pageSize, itemsOf }: PagedListOptions<Page, Item>,
) {
  const cache = useApiCache();
  const isFull = (page: Page) => (itemsOf(page)?.length ?? 0) >= pageSize;
  const { pages, error, isValidating, isAwaitingNext, mutate, setSize } = usePages(
    key,
    async (index, listKey) => {
      const page = await fetchPage(index);
      if (index === 0) deleteOutdatedPages(cache, listKey, page);
      return page;
    },
    previous => !previous || isFull(previous),
  );

  const items = useMemo(() => pages?.flatMap(page => itemsOf(page) ?? []), [pages, itemsOf]);
  const last = pages?.at(-1);
  const hasMore = !pages || (last !== undefined && isFull(last));
  const loadingMore = hasMore && isAwaitingNext;

  const [isPulled, setPulled] = useState(false);
  const refresh = useCallback(async () => {
    setPulled(true);
    await mutate().catch(() => undefined);
    setPulled(false);
  }, [mutate]);

  const loaded = pages?.length ?? 0;
  /** Set until the next render, which knows from `loadingMore` that a page was requested. */
  const isRequested = useRef(false);
  useEffect(() => {
    isRequested.current = false;
  });
  const canLoadNext = hasMore && loaded > 0 && !loadingMore;
  const onNextPage = useCallback(() => {
    if (!canLoadNext || isRequested.current) return;
    isRequested.current = true;
    void setSize(loaded + 1);
  }, [canLoadNext, loaded, setSize]);

  return {
    /** Undefined until the first page has loaded. */
    items,
    /** A page may have other data besides its items, such as the title of the list. */
    firstPage: pages?.[0],
    error,
    hasMore,
    loading: !error && !pages,
    isValidating,
    refresh,
    onNextPage,
    listProps: {
      data: items,
      onEndReached: onNextPage,
      onEndReachedThreshold: SCREENS_AHEAD,
      loadingMore,
      refreshing: isPulled,
      onRefresh: refresh,
    },
  };
}

interface PaginatedOptions<Page, Data> {
  /** Whether another page follows the given one. It gets null for the first page. */
  hasMore: (previous: Page | null) => boolean;
  /** Should be memoised, as the pages are merged again whenever it changes. */
  merge: (pages: Page[]) => Data;
}

/** A list that is loaded page by page, merged by the caller. */
export function usePaginatedApi<Page, Data>(
  key: ApiCacheKey,
  fetcher: (pageIndex: number, key: ApiCacheKey) => Promise<Page>,
  { hasMore, merge }: PaginatedOptions<Page, Data>,
) {
  const { pages, error, isValidating, mutate, setSize } = usePages(key, fetcher, hasMore);
  const data = useMemo(() => pages && merge(pages), [pages, merge]);
  const onNextPage = useCallback(() => setSize(size => size + 1), [setSize]);
  return {
    data,
    error,
    isValidating,
    mutate,
    loading: !error && !pages,
    loadingPage: !error && pages !== undefined && isValidating,
    onNextPage,
  };
}

/**
 * Returns a function like `useApiMutate` for paged lists. An updater is called with the array of all pages, and
 * also with the data under the key itself: one page if it is the key of a page, otherwise usually undefined.
 */
export function useMutatePaginatedApi() {
  const mutate = useApiMutate();
  return useCallback(
    async (key: ApiCacheKey, value: unknown, revalidate = true) => {
      await Promise.all([pagesKey(key), key].map(name => mutate(name, value, revalidate)));
    },
    [mutate],
  );
}
