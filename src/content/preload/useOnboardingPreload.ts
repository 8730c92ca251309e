import { useCallback } from 'react';

import { useApiPreload } from '@/core/cache';
import { logError } from '@/core/logging';

/** Fetches the data for the first screens, in parallel and in the background. */
export function useOnboardingPreload() {
  const preload = useApiPreload();
  return useCallback(async () => {
    try {
      // Loaded lazily, as the onboarding doesn't need this code.
      const prefetches = await import('./prefetches').then(module => module.prefetches);
      prefetches.forEach(({ key, fetcher }) => preload(key, fetcher));
    } catch (error) {
      logError(error, 'Could not fetch ahead what the first screens show');
    }
  }, [preload]);
}
