import { useCallback } from 'react';

import { mapChanged } from '@/lib/utils';

import { holdsPages, unpaginateKey, type ApiCacheKey } from './cacheKeys';
import { useApiCache } from './useApiCache';
import { useApiMutate } from './useApiMutate';

/**
 * Changes cached answers chosen by key, those of paged lists page by page. What `change` gives back
 * as it was is left alone: a write would cost time and drop the answer that is still on its way.
 */
export function useEditCache() {
  const cache = useApiCache();
  const mutate = useApiMutate();
  return useCallback(
    async <Value>(isChosen: (key: ApiCacheKey) => boolean, change: (value: Value) => Value) => {
      const edits = [...cache.keys()].map(key => {
        const value: unknown = isChosen(unpaginateKey(key)) && cache.get(key)?.data;
        if (!value) return undefined;
        const changed = holdsPages(key)
          ? mapChanged(value as Value[], change)
          : change(value as Value);
        return changed === value ? undefined : mutate(key, changed, false);
      });
      await Promise.all(edits);
    },
    [cache, mutate],
  );
}
