import { useMemo } from 'react';

import type { ApiCacheKey } from './cacheKeys';
import { useApiCache } from './useApiCache';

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
