import { useCallback, useState } from 'react';

import { useApi, useSeed, type ApiOptions, useApiMutate } from '@/core/cache';
import type { RequestError } from '@/core/requests';

import { useFindItem } from './copies';
import { cacheKeys, sources, type FetchedKind, type Items } from './items';

/**
 * One item: at once where any cached reply holds it, and fetched again. A failure stands beside the
 * last good copy and never takes its place.
 */
export function useItem<Kind extends FetchedKind>(
  kind: Kind,
  id?: string,
  options?: ApiOptions<Items[Kind]>,
) {
  const findItem = useFindItem();
  const { key, fetch } = sources[kind];
  const ownKey = key(id);
  const findCopy = useCallback(() => (id ? findItem(kind, id) : undefined), [findItem, kind, id]);
  useSeed(ownKey, findCopy);

  const { data, error, loading, isValidating, refresh } = useApi<Items[Kind]>(
    ownKey,
    () => fetch(id),
    options,
  );
  return {
    item: data,
    error: error as RequestError | undefined,
    isLoading: loading,
    isValidating,
    refresh,
  };
}

/** Without an id today's item, which stays the same one over midnight until the screen closes. */
export function useOpenedItem<Kind extends 'question' | 'quiz'>(kind: Kind, id?: string) {
  const [todaysId, setTodaysId] = useState<string>();
  const query = useItem(kind, id ?? todaysId);
  // A copy under "today" can be yesterday's, as long as it isn't fetched again.
  if (!id && !todaysId && query.item && !query.isValidating) setTodaysId(query.item.id);
  const item = id || todaysId ? query.item : undefined;
  return { ...query, item, isLoading: !item && !query.error };
}

/** Fetches an item and the Today feed again wherever they are shown; without an id today's item. */
export function useRefreshItem() {
  const mutate = useApiMutate();
  return useCallback(
    async (kind: FetchedKind, id?: string) => {
      const { key } = sources[kind];
      // The item may be today's, which has an entry of its own.
      const keys = new Set([key(id), key(), cacheKeys.today]);
      await Promise.all([...keys].map(name => mutate(name)));
    },
    [mutate],
  );
}
