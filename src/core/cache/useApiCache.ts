import { useCallback, useEffect, useSyncExternalStore, useMemo } from 'react';
import { useSWRConfig } from 'swr';

import { useEffectEvent } from '@/lib/hooks';

import type { ApiCacheKey, PrefetchDescriptor } from './cacheKeys';
import { applyPendingUpdates, onPendingUpdates } from './optimisticUpdates';
import type { PersistentCache } from './persistentCache';

/** The cache itself, including its internal records. */
export const useApiCache = () => useSWRConfig().cache as PersistentCache;

/** Returns a function that looks up a cached reply, without pending updates. It never fetches. */
export function useGetFromApiCache() {
  const cache = useApiCache();
  return useCallback(<T>(key: ApiCacheKey) => cache.get(key)?.data as T | undefined, [cache]);
}

/** Calls back when an entry whose key contains the given one is written or deleted. */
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

/** Adds the pending updates to a reply that the caller has got from SWR. */
export function useOptimisticData<T>(reply: T | undefined, key: ApiCacheKey) {
  const getFromCache = useGetFromApiCache();
  // Take the reply from the cache: after a commit, `reply` is out of date until SWR rerenders the caller.
  const data = useSyncExternalStore(onPendingUpdates, () =>
    applyPendingUpdates(getFromCache<T>(key), key),
  );
  return reply && data;
}

/** The cached data for a key, kept up to date. Null if there is none. It never fetches. */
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
  const reply = useSyncExternalStore(subscribe, () => getFromCache<T>(key));
  return useOptimisticData(reply, key) ?? null;
}

/**
 * Fills an empty cache entry with data from elsewhere, before the entry is first read. `findCopy` should be
 * memoised, as it is called again whenever it changes.
 */
export function useSeed<T>(key: ApiCacheKey, findCopy: () => T | undefined) {
  const cache = useApiCache();
  useMemo(() => {
    const copy = cache.has(key) ? undefined : findCopy();
    if (copy) cache.set(key, { data: copy });
  }, [cache, key, findCopy]);
}

/**
 * SWR's global `mutate`. It replaces cached data by a value, an updater function or a promise of either, and then
 * fetches the key again unless the third argument is false. With the key alone it only fetches.
 */
export const useApiMutate = () => useSWRConfig().mutate;

/** Fills a cache entry ahead of time. If that fails, the entry stays as it is. */
export function useApiPreload() {
  const mutate = useApiMutate();
  return useCallback(
    async (key: ApiCacheKey, value: unknown) => {
      try {
        // Await the data first: while `mutate` waits for a promise, it drops the replies of other requests.
        await mutate(key, await (typeof value === 'function' ? value() : value));
      } catch {
        // The data is fetched when a screen needs it.
      }
    },
    [mutate],
  );
}

/** Returns a function that fetches data and updates the cache. Null if that fails; then the cache stays as it is. */
export function useFetchIntoCache<T>({ key, fetcher }: PrefetchDescriptor<T>) {
  const mutate = useApiMutate();
  return useCallback(async () => {
    try {
      const data = await fetcher();
      await mutate(key, data, false);
      return data;
    } catch {
      return null;
    }
  }, [mutate, key, fetcher]);
}
