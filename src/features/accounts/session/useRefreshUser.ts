import { useCallback } from 'react';

import { useCacheInvalidate, type ApiCacheKey } from '@/core/cache';
import { useProfile } from '@/core/profile';

/**
 * For after a change on the service's side: nothing cached counts any more, nor does the profile.
 * `except` names a cached answer that already knows of the change.
 */
export function useRefreshUser() {
  const invalidateCache = useCacheInvalidate();
  const { refreshProfile } = useProfile();
  return useCallback(
    async (withProfile = true, except?: ApiCacheKey) => {
      void invalidateCache(except);
      if (withProfile) await refreshProfile();
    },
    [invalidateCache, refreshProfile],
  );
}
