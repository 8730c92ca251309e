import { useCallback } from 'react';

import { CollectionApi } from '@/core/api';
import { useApi, useGetFromApiCache, useSeed } from '@/core/cache';
import { dataOf } from '@/core/requests';
import { TodayItemType, type CollectionRecord, type TodayItem } from '@contract/content';

import { cacheKeys } from '../cacheKeys';

/** A whole collection; until it has come, the items that its preview or Today shows. */
export function useCollection(id: string) {
  const getFromCache = useGetFromApiCache();
  const findCopy = useCallback(
    () =>
      getFromCache<CollectionRecord>(cacheKeys.collectionPreview(id)) ??
      getFromCache<TodayItem[]>(cacheKeys.today)?.flatMap(({ type, item }) =>
        type === TodayItemType.Collection && item.id === id ? item : [],
      )[0],
    [getFromCache, id],
  );
  useSeed(cacheKeys.collection(id), findCopy);

  const { loading, ...query } = useApi(cacheKeys.collection(id), () =>
    dataOf(CollectionApi.collection(id), ({ collection }) => collection),
  );
  return { ...query, isLoading: loading };
}

/** Its first items. */
export function useCollectionPreview(id: string) {
  const { loading, ...query } = useApi(cacheKeys.collectionPreview(id), () =>
    dataOf(CollectionApi.preview(id), ({ collection }) => collection),
  );
  return { ...query, isLoading: loading };
}
