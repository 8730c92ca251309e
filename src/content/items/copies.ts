import { dequal } from 'dequal/lite';
import { useCallback } from 'react';

import {
  holdsPages,
  unpaginateKey,
  updateReply,
  useApiCache,
  useEditCache,
  type ApiCacheKey,
  type CacheUpdate,
} from '@/core/cache';
import { mapChanged } from '@/lib/utils';

import { sources, type FetchedKind, type ItemKind, type Items } from './items';
import { places, type UpdateItem } from './places';

/** Turns the update of an item into an update of all cached replies that contain the item. */
export function updateInCopies<Kind extends ItemKind>(
  kind: Kind,
  id: string,
  update: (item: Items[Kind]) => Items[Kind],
): CacheUpdate {
  const placeOf = (key: ApiCacheKey) => places.find(({ mayContain }) => mayContain(key, id));
  const updateItem = ((found: ItemKind, item: Items[Kind]) =>
    found === kind && item.id === id ? update(item) : item) as UpdateItem;
  return {
    matches: (key: ApiCacheKey) => placeOf(key) !== undefined,
    update: (reply: unknown, key) => {
      const place = placeOf(unpaginateKey(key));
      const updatePage = <Page>(page: Page) => place?.update(page, updateItem) ?? page;
      return holdsPages(key) ? mapChanged(reply as unknown[], updatePage) : updatePage(reply);
    },
  };
}

/** Looks for an item in all cached replies, without pending updates. It never fetches. */
export function useFindItem() {
  const cache = useApiCache();
  return useCallback(
    <Kind extends ItemKind>(kind: Kind, id: string) => {
      let found: Items[Kind] | undefined;
      const { matches, update } = updateInCopies(kind, id, item => (found ??= item));
      const ownKey = kind in sources ? sources[kind as FetchedKind].key(id) : '';
      for (const key of [ownKey, ...cache.keys()]) {
        if (matches(unpaginateKey(key))) updateReply(cache.peek(key)?.data, key, update);
        if (found) return found;
      }
      return undefined;
    },
    [cache],
  );
}

/** Replaces an item in all cached replies by the version that the service has just sent. */
export function useReplaceItem() {
  const editCache = useEditCache();
  return useCallback(
    <Kind extends ItemKind>(kind: Kind, newer: Items[Kind]) => {
      const replace = (item: Items[Kind]) => (dequal(item, newer) ? item : newer);
      const { matches, update } = updateInCopies(kind, newer.id, replace);
      editCache(matches, update);
    },
    [editCache],
  );
}
