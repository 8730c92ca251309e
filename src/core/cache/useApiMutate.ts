import { useCallback } from 'react';
import { useSWRConfig } from 'swr';

import type { ApiCacheKey } from './cacheKeys';

/**
 * Changes a cached value for all who show it: by a value, an updater or a promise of one. It is
 * fetched again afterwards unless the third argument is false; the key alone only fetches.
 */
export const useApiMutate = () => useSWRConfig().mutate;

/** Fills an entry ahead of time. Nobody waits for it, and a failure leaves the entry as it was. */
export function useApiPreload() {
  const mutate = useApiMutate();
  return useCallback(
    (key: ApiCacheKey, value: unknown) => {
      mutate(key, value).catch(() => undefined);
    },
    [mutate],
  );
}
