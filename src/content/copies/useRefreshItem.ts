import { useCallback } from 'react';

import { useApiMutate } from '@/core/cache';

import { cacheKeys } from '../cacheKeys';
import { sources, type FetchedKind } from './sources';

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
