import { useCallback, useEffect, useSyncExternalStore, useMemo } from 'react';
import { useSWRConfig } from 'swr';

import { useEffectEvent } from '@/lib/hooks';

import type { ApiCacheKey } from './cacheKeys';
import type { PersistentCache } from './persistentCache';

/** The cache itself, with its bookkeeping. */
export const useApiCache = () => useSWRConfig().cache as PersistentCache;

/** Looks up what is cached for a key; it never fetches. */
export function useGetFromApiCache() {
  const cache = useApiCache();
  return useCallback(<T>(key: ApiCacheKey) => cache.get(key)?.data as T | undefined, [cache]);
}

/** Calls back after every write and removal of an entry whose key contains the given one. */
export function useCacheStoreListener(key: ApiCacheKey, callback: () => void) {
  const cache = useApiCache();
  const onChange = useEffectEvent(callback);
  useEffect(
    () =>
      cache.onChange(changed => {
        if (changed.includes(key)) onChange();
      }),
    [cache, key],
  );
}

/** What the cache holds for the key, kept up to date; null for nothing. It never fetches. */
export function useCachedApi<T>(key: ApiCacheKey): T | null {
  const cache = useApiCache();
  const getFromCache = useGetFromApiCache();
  const subscribe = useCallback(
    (callback: () => void) =>
      cache.onChange(changed => {
        if (changed === key) callback();
      }),
    [cache, key],
  );
  return useSyncExternalStore(subscribe, () => getFromCache<T>(key) ?? null);
}

/**
 * Gives an entry that is still empty a copy from another place, before the entry is read for the
 * first time. Better the same `findCopy` at every render: another one looks again.
 */
export function useSeed<T>(key: ApiCacheKey, findCopy: () => T | undefined) {
  const cache = useApiCache();
  useMemo(() => {
    const copy = cache.has(key) ? undefined : findCopy();
    if (copy) cache.set(key, { data: copy });
  }, [cache, key, findCopy]);
}

/**
 * Changes a cached value for all who show it: by a value, an updater or a promise of one. It is
 * fetched again afterwards unless the third argument is false; the key alone only fetches.
 */
export const useApiMutate = () => useSWRConfig().mutate;

/** Fills an entry ahead of time. Nobody waits for it, and a failure leaves the entry as it was. */
export function useApiPreload() {
  const mutate = useApiMutate();
  return useCallback(
    (key: ApiCacheKey, value: unknown) => {
      mutate(key, value).catch(() => undefined);
    },
    [mutate],
  );
}
