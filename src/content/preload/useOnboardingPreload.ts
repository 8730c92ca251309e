import { useCallback } from 'react';

import { useApiPreload } from '@/core/cache';
import { logError } from '@/core/logging';

/** Fetches what the first screens show, all at once and in the background. */
export function useOnboardingPreload() {
  const preload = useApiPreload();
  return useCallback(async () => {
    try {
      // The welcome needs none of it.
      const prefetches = await import('./prefetches').then(module => module.prefetches);
      prefetches.forEach(({ key, fetcher }) => preload(key, fetcher));
    } catch (error) {
      logError(error, 'Could not fetch ahead what the first screens show');
    }
  }, [preload]);
}
