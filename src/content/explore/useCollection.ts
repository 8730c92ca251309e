import { useCallback } from 'react';

import { CollectionApi } from '@/core/api';
import { useApi, useGetFromApiCache, useSeed } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { CollectionRecord } from '@contract/content';

import { cacheKeys } from '../cacheKeys';
import { useGetCachedTodayCollections } from '../today';

/** A whole collection; until it has come, the items that its preview or Today shows. */
export function useCollection(id: string) {
  const getFromCache = useGetFromApiCache();
  const getTodayCollections = useGetCachedTodayCollections();
  const findCopy = useCallback(
    () =>
      getFromCache<CollectionRecord>(cacheKeys.collectionPreview(id)) ??
      getTodayCollections().find(collection => collection.id === id),
    [getFromCache, getTodayCollections, id],
  );
  useSeed(cacheKeys.collection(id), findCopy);
  return useApi(cacheKeys.collection(id), () =>
    dataOf(CollectionApi.collection(id), ({ collection }) => collection),
  );
}

/** Its first items. */
export const useCollectionPreview = (id: string) =>
  useApi(cacheKeys.collectionPreview(id), () =>
    dataOf(CollectionApi.preview(id), ({ collection }) => collection),
  );
