import { useCallback } from 'react';
import { useSWRConfig } from 'swr';

import { mapChanged } from '@/lib/utils';

import { type ApiCacheKey, holdsPages, unpaginateKey } from './cacheKeys';
import { useApiCache, useApiMutate } from './useApiCache';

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

/**
 * Changes cached replies chosen by key, those of paged lists page by page. What `change` gives back
 * as it was is left alone: a write would cost time and drop the reply that is still on its way.
 * Resolves to the keys whose running fetch was dropped: only their owner knows when to ask again.
 */
export function useEditCache() {
  const cache = useApiCache();
  const mutate = useApiMutate();
  return useCallback(
    async <Value>(isChosen: (key: ApiCacheKey) => boolean, change: (value: Value) => Value) => {
      const edit = async (keys: ApiCacheKey[]) => {
        const overtaken: ApiCacheKey[] = [];
        const edits = keys.map(key => {
          const entry = isChosen(unpaginateKey(key)) ? cache.peek(key) : undefined;
          if (!entry?.data) return undefined;
          const value: unknown = entry.data;
          const changed = holdsPages(key)
            ? mapChanged(value as Value[], change)
            : change(value as Value);
          if (changed === value) return undefined;
          if (entry.isValidating) overtaken.push(key);
          return mutate(key, changed, false);
        });
        await Promise.all(edits);
        return overtaken;
      };
      const known = new Set(cache.keys());
      // Where reading takes longer than the start could wait, the other copies follow.
      void cache.reading?.then(() => edit([...cache.keys()].filter(key => !known.has(key))));
      return edit([...known]);
    },
    [cache, mutate],
  );
}
