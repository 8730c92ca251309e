import { useCallback } from 'react';
import { useSWRConfig } from 'swr';

import type { ApiCacheKey } from './cacheKeys';
import type { PersistentCache } from './persistentCache';

/** The cache itself, with its bookkeeping. */
export const useApiCache = () => useSWRConfig().cache as PersistentCache;

/** Looks up what is cached for a key; it never fetches. */
export function useGetFromApiCache() {
  const cache = useApiCache();
  return useCallback(<T>(key: ApiCacheKey) => cache.get(key)?.data as T | undefined, [cache]);
}
