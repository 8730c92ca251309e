import { useCallback } from 'react';

import { useCacheInvalidate, type ApiCacheKey } from '@/core/cache';
import { useProfile } from '@/core/profile';

/**
 * Fetches the cached replies and the profile again after a change on the service. `except` names a reply
 * that already includes the change.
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
