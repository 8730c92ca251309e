import { useCallback } from 'react';

import { mapChanged } from '@/lib/utils';

import { holdsPages, unpaginateKey, type ApiCacheKey } from './cacheKeys';
import { useApiCache } from './useApiCache';
import { useApiMutate } from './useApiMutate';

/**
 * Changes cached replies chosen by key, those of paged lists page by page. What `change` gives back
 * as it was is left alone: a write would cost time and drop the reply that is still on its way.
 * Resolves to the keys whose running fetch was dropped: only their owner knows when to ask again.
 */
export function useEditCache() {
  const cache = useApiCache();
  const mutate = useApiMutate();
  return useCallback(
    async <Value>(isChosen: (key: ApiCacheKey) => boolean, change: (value: Value) => Value) => {
      const edit = async (keys: ApiCacheKey[]) => {
        const overtaken: ApiCacheKey[] = [];
        const edits = keys.map(key => {
          const entry = isChosen(unpaginateKey(key)) ? cache.peek(key) : undefined;
          if (!entry?.data) return undefined;
          const value: unknown = entry.data;
          const changed = holdsPages(key)
            ? mapChanged(value as Value[], change)
            : change(value as Value);
          if (changed === value) return undefined;
          if (entry.isValidating) overtaken.push(key);
          return mutate(key, changed, false);
        });
        await Promise.all(edits);
        return overtaken;
      };
      const known = new Set(cache.keys());
      // Where reading takes longer than the start could wait, the other copies follow.
      void cache.reading?.then(() => edit([...cache.keys()].filter(key => !known.has(key))));
      return edit([...known]);
    },
    [cache, mutate],
  );
}
