import { useCallback, useEffect, useState } from 'react';

import { useApi, useApiMutate, useRefetchOnReturn, useSeed } from '@/core/cache';
import type { RequestError } from '@/core/requests';

import { useFindItem } from './copies';
import { cacheKeys, sources, type FetchedKind, type Items } from './items';

/**
 * Fetches an item. If any cached reply contains it, that copy is returned at once. It is also kept if the request
 * fails.
 */
export function useItem<Kind extends FetchedKind>(kind: Kind, id?: string) {
  const findItem = useFindItem();
  const { key, fetch } = sources[kind];
  const ownKey = key(id);
  const findCopy = useCallback(() => (id ? findItem(kind, id) : undefined), [findItem, kind, id]);
  useSeed(ownKey, findCopy);

  const { data, error, loading, isValidating, refresh } = useApi<Items[Kind]>(ownKey, () =>
    fetch(id),
  );
  useRefetchOnReturn(refresh);
  return {
    item: data,
    error: error as RequestError | undefined,
    loading,
    isValidating,
    refresh,
  };
}

/** SWR fetches a cached reply again one frame after the caller has mounted. True until then. */
function useIsBeforeFetch() {
  const [isBefore, setIsBefore] = useState(true);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsBefore(false));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isBefore;
}

/** Without an id, it returns today's item. That one stays the same until the screen closes, even after midnight. */
export function useOpenedItem<Kind extends 'question' | 'quiz'>(kind: Kind, id?: string) {
  const [todaysId, setTodaysId] = useState<string>();
  const query = useItem(kind, id ?? todaysId);
  const isBeforeFetch = useIsBeforeFetch();
  const isValidating = isBeforeFetch || query.isValidating;
  // The cached item of today can be from yesterday, so wait until it was fetched again.
  if (!id && !todaysId && query.item && !isValidating) setTodaysId(query.item.id);
  const item = id || todaysId ? query.item : undefined;
  return { ...query, item, isValidating, loading: !item && !query.error };
}

/** Fetches an item again, and the Today feed, if a screen shows them. Without an id, it is today's item. */
export function useRefreshItem() {
  const mutate = useApiMutate();
  return useCallback(
    async (kind: FetchedKind, id?: string) => {
      const { key } = sources[kind];
      // Today's item is also cached under a key without its id.
      const keys = new Set([key(id), key(), cacheKeys.today]);
      await Promise.all([...keys].map(name => mutate(name)));
    },
    [mutate],
  );
}
