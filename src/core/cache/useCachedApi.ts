import { useCallback, useSyncExternalStore } from 'react';

import type { ApiCacheKey } from './cacheKeys';
import { useApiCache, useGetFromApiCache } from './useApiCache';

/** What the cache holds for the key, whoever writes it; null for nothing. It never fetches. */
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
