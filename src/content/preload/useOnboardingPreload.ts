import { useCallback } from 'react';

import { useApiPreload } from '@/core/cache';

import { prefetches } from './prefetches';

/** Fetches what the first screens show, all at once; nobody waits for it. */
export function useOnboardingPreload() {
  const preload = useApiPreload();
  return useCallback(
    () => prefetches.forEach(({ key, fetcher }) => preload(key, fetcher)),
    [preload],
  );
}
