import { useCallback } from 'react';
import { useSWRConfig } from 'swr';

import { logError } from '@/core/logging';
import { deletePictureFiles } from '@/services/pictureFiles';

import { type ApiCacheKey, unpaginateKey } from './cacheKeys';
import {
  discardPendingUpdates,
  type OptimisticUpdate,
  updateOptimistically,
  updateReply,
  type Updater,
} from './optimisticUpdates';
import { useApiCache, useApiMutate } from './useApiCache';

/** Lists the keys of all cached replies, including those of pages. */
export function useCacheKeys() {
  const cache = useApiCache();
  return useCallback(
    (): ApiCacheKey[] => [...cache.keys()].filter(key => !key.startsWith('$')),
    [cache],
  );
}

/**
 * Deletes all cached replies, and ignores those of running requests. Mounted components fetch again only with
 * `revalidate`, because usually the app restarts right after. Unless `isSameUser` is set, it also deletes the pictures on
 * the device, and the changes that the service hasn't accepted yet.
 */
export function useCacheClear() {
  const { unload } = useSWRConfig();
  const cache = useApiCache();
  return useCallback(
    ({ revalidate = false, isSameUser = false } = {}) => {
      if (!isSameUser) {
        discardPendingUpdates();
        deletePictureFiles().catch(error => logError(error, 'Could not delete the pictures'));
      }
      unload({ revalidate });
      cache.clearStore();
    },
    [unload, cache],
  );
}

/**
 * Makes running requests start again, because their replies may lack a change on the service. `except` is the key
 * of a reply that already includes the change.
 */
export function useCacheInvalidate() {
  const list = useCacheKeys();
  const mutate = useApiMutate();
  return useCallback(
    async (except?: ApiCacheKey) => {
      const changed = list().filter(key => key !== except);
      await Promise.all(changed.map(key => mutate(key, (value: unknown) => value, false)));
    },
    [list, mutate],
  );
}

/** Fetches what is on the screen again, if its key matches. The old data stays visible meanwhile. */
export function useRefetchMounted() {
  const cache = useApiCache();
  const mutate = useApiMutate();
  return useCallback(
    (matches: (key: ApiCacheKey) => boolean = () => true) =>
      [...cache.keys()].filter(key => matches(unpaginateKey(key))).forEach(key => void mutate(key)),
    [cache, mutate],
  );
}

/** Deletes the cached replies whose keys match, without rerendering the components that show them. */
export function useFilterAndInvalidateCache() {
  const cache = useApiCache();
  const list = useCacheKeys();
  return useCallback(
    (matches: (key: ApiCacheKey) => boolean) =>
      list()
        .filter(matches)
        .forEach(key => cache.delete(key)),
    [cache, list],
  );
}

/** Updates all cached replies whose keys match. */
export function useEditCache() {
  const cache = useApiCache();
  const mutate = useApiMutate();
  return useCallback(
    (matches: (key: ApiCacheKey) => boolean, update: Updater) => {
      const edit = (key: ApiCacheKey) => {
        const reply: unknown = matches(unpaginateKey(key)) ? cache.peek(key)?.data : undefined;
        const changed = updateReply(reply, key, update);
        // SWR rejects if the app's components were unmounted meanwhile.
        if (changed !== reply) mutate(key, changed, false).catch(() => undefined);
      };
      const known = new Set(cache.keys());
      known.forEach(edit);
      // Right after the start, some replies may still have to be read from the device.
      void cache.reading?.then(() =>
        [...cache.keys()].filter(key => !known.has(key)).forEach(edit),
      );
    },
    [cache, mutate],
  );
}

/**
 * Updates cached replies optimistically. Their running requests start again once the service has the update, since
 * the replies may lack it. If the reply is lost, they are fetched again, since the service may have the update.
 */
export function useOptimisticUpdate() {
  const cache = useApiCache();
  const mutate = useApiMutate();
  const editCache = useEditCache();
  const refetchMounted = useRefetchMounted();
  return useCallback(
    <Data>(options: Omit<OptimisticUpdate<Data>, 'commit' | 'refetch'>) => {
      const { matches, update } = options;
      const commit = () => {
        const fetching = cache.fetchingKeys().filter(key => matches(unpaginateKey(key)));
        editCache(matches, update);
        fetching.forEach(key => void mutate(key));
      };
      return updateOptimistically({ ...options, commit, refetch: () => refetchMounted(matches) });
    },
    [cache, mutate, editCache, refetchMounted],
  );
}
