import { useCallback, useMemo } from 'react';
import useSWRInfinite from 'swr/infinite';

import type { ApiCacheKey } from './cacheKeys';
import { useRevalidateOnEvents } from './useRevalidateOnEvents';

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
