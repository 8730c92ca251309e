import { useCallback, useMemo, useRef, useState } from 'react';
import useSWRInfinite, { unstable_serialize } from 'swr/infinite';

import { type ApiCacheKey, unpaginateKey } from './cacheKeys';
import { useRevalidateOnEvents } from './useApi';
import { useApiMutate } from './useApiCache';

interface PagedListOptions<Page, Item> {
  pageSize: number;
  /** Better the same function at every render. */
  itemsOf: (page: Page) => Item[] | undefined;
}

/** The next page is asked for this many screens before the end is reached. */
const SCREENS_AHEAD = 2;

/**
 * A list that grows page by page, each cached for itself. `listProps` go to the kit's `List`. A page
 * that isn't full is the last one.
 */
export function usePagedList<Page, Item>(
  key: ApiCacheKey,
  fetchPage: (pageIndex: number) => Promise<Page>,
  { pageSize, itemsOf }: PagedListOptions<Page, Item>,
) {
  const isFull = (page: Page) => (itemsOf(page)?.length ?? 0) >= pageSize;
  const {
    data: pages,
    error,
    isValidating,
    mutate,
    size,
    setSize,
  } = useSWRInfinite<Page, unknown>(
    (index: number, previous: Page | null) => (!previous || isFull(previous) ? [index, key] : null),
    ([index]: [number, ApiCacheKey]) => fetchPage(index),
    { persistSize: true, revalidateOnMount: true },
  );
  useRevalidateOnEvents(mutate, undefined, `pages of ${key}`);

  const items = useMemo(() => pages?.flatMap(page => itemsOf(page) ?? []), [pages, itemsOf]);
  const last = pages?.at(-1);
  const hasMore = !pages || (last !== undefined && isFull(last));
  const isWaiting = hasMore && !error && pages !== undefined && size > pages.length;

  const [isPulled, setPulled] = useState(false);
  const refresh = useCallback(async () => {
    setPulled(true);
    await mutate().catch(() => undefined);
    setPulled(false);
  }, [mutate]);

  const loaded = pages?.length ?? 0;
  const asked = useRef(0);
  const hasFailed = Boolean(error);
  const onNextPage = useCallback(() => {
    // The list reports its end more than once while a page is on its way.
    if (!hasMore || !loaded || (asked.current > loaded && !hasFailed)) return;
    asked.current = loaded + 1;
    void setSize(loaded + 1);
  }, [hasMore, loaded, hasFailed, setSize]);

  return {
    /** Absent until the first page has come. */
    items,
    /** Beside its items a page may tell about the list. */
    firstPage: pages?.[0],
    error,
    hasMore,
    isLoading: !error && !pages,
    isValidating,
    refresh,
    onNextPage,
    listProps: {
      data: items,
      onEndReached: onNextPage,
      onEndReachedThreshold: SCREENS_AHEAD,
      loadingMore: isWaiting,
      refreshing: isPulled,
      onRefresh: refresh,
    },
  };
}

interface PaginatedOptions<Page, Data> {
  /** Whether a page follows; there is no previous one before the first. */
  hasMore: (previous: Page | null) => boolean;
  /** Better the same function at every render: another one makes other data. */
  merge: (pages: Page[]) => Data;
}

/** A list that grows page by page, each cached for itself. */
export function usePaginatedApi<Page, Data>(
  key: ApiCacheKey,
  fetcher: (pageIndex: number, key: ApiCacheKey) => Promise<Page>,
  { hasMore, merge }: PaginatedOptions<Page, Data>,
) {
  const {
    data: pages,
    error,
    isValidating,
    mutate,
    setSize,
  } = useSWRInfinite<Page, unknown>(
    (index: number, previous: Page | null) => (hasMore(previous) ? [index, key] : null),
    ([index, listKey]: [number, ApiCacheKey]) => fetcher(index, listKey),
    { persistSize: true, revalidateOnMount: true },
  );
  useRevalidateOnEvents(mutate, undefined, `pages of ${key}`);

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
 * Changes a paged list together with what stands under the key itself. The updater runs on the
 * array of all pages, and on one page when the key is a page's, else usually on nothing.
 */
export function useMutatePaginatedApi() {
  const mutate = useApiMutate();
  return useCallback(
    async (key: ApiCacheKey, value: unknown, revalidate = true) => {
      const listKey = unstable_serialize(() => [0, unpaginateKey(key)]);
      await Promise.all([mutate(listKey, value, revalidate), mutate(key, value, revalidate)]);
    },
    [mutate],
  );
}
