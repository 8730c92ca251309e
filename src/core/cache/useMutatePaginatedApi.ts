import { useCallback } from 'react';
import { unstable_serialize } from 'swr/infinite';

import { unpaginateKey, type ApiCacheKey } from './cacheKeys';
import { useApiMutate } from './useApiMutate';

/**
 * Changes a paged list together with what stands under the key itself. The updater runs on the
 * array of all pages, and on one page when the key is a page's, else usually on nothing.
 */
export function useMutatePaginatedApi() {
  const mutate = useApiMutate();
  return useCallback(
    async (key: ApiCacheKey, value: unknown, revalidate = true) => {
      const listKey = unstable_serialize(() => [0, unpaginateKey(key)]);
      await Promise.all([mutate(listKey, value, revalidate), mutate(key, value, revalidate)]);
    },
    [mutate],
  );
}
