import { useCallback, useMemo, useRef, useState } from 'react';
import useSWRInfinite from 'swr/infinite';

import type { ApiCacheKey } from './cacheKeys';
import { useRevalidateOnEvents } from './useRevalidateOnEvents';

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
