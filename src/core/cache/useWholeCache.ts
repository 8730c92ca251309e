import { useCallback } from 'react';
import { useSWRConfig } from 'swr';

import type { ApiCacheKey } from './cacheKeys';
import { useApiCache } from './useApiCache';
import { useApiMutate } from './useApiMutate';

/** Lists the keys of all cached answers, those of pages included. */
export function useCacheKeys() {
  const cache = useApiCache();
  return useCallback(
    (): ApiCacheKey[] => [...cache.keys()].filter(key => !key.startsWith('$')),
    [cache],
  );
}

/**
 * Forgets every answer, also those that are still on their way. What is on screen is fetched again
 * only when asked: usually the app restarts right after.
 */
export function useCacheClear() {
  const { unload } = useSWRConfig();
  const cache = useApiCache();
  return useCallback(
    ({ revalidate = false } = {}) => {
      unload({ revalidate });
      cache.clearStore();
    },
    [unload, cache],
  );
}

/**
 * Marks every cached answer as changed without fetching it: those still on their way, asked for
 * before the change, are not taken over any more. `except` names one that already knows of it.
 */
export function useCacheInvalidate() {
  const list = useCacheKeys();
  const mutate = useApiMutate();
  return useCallback(
    async (except?: ApiCacheKey) => {
      const changed = list().filter(key => key !== except);
      await Promise.all(changed.map(key => mutate(key, (value: unknown) => value, false)));
    },
    [list, mutate],
  );
}

/** Deletes the answers whose keys are chosen, without telling those who show them. */
export function useFilterAndInvalidateCache() {
  const cache = useApiCache();
  const list = useCacheKeys();
  return useCallback(
    (isChosen: (key: ApiCacheKey) => boolean) =>
      list()
        .filter(isChosen)
        .forEach(key => cache.delete(key)),
    [cache, list],
  );
}
