import { useCallback } from 'react';

import { useApi, useSeed, type ApiOptions } from '@/core/cache';
import type { RequestError } from '@/core/requests';

import type { Items } from './items';
import { sources, type FetchedKind } from './sources';
import { useFindItem } from './useFindItem';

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
