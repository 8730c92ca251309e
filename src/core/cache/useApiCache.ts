import { useCallback, useEffect } from 'react';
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
