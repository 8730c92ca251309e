import { useCallback } from 'react';

import {
  unpaginateKey,
  updateReply,
  useApiCache,
  useEditCache,
  type ApiCacheKey,
} from '@/core/cache';

import { sources, type FetchedKind, type ItemKind, type Items } from './items';
import { places, type UpdateItem } from './places';

/** Turns the update of an item into an update of all cached replies that contain the item. */
export function updateInCopies<Kind extends ItemKind>(
  kind: Kind,
  id: string,
  update: (item: Items[Kind]) => Items[Kind],
) {
  const placeOf = (key: ApiCacheKey) => places.find(({ mayContain }) => mayContain(key, id));
  const updateItem = ((found: ItemKind, item: Items[Kind]) =>
    found === kind && item.id === id ? update(item) : item) as UpdateItem;
  return {
    matches: (key: ApiCacheKey) => placeOf(key) !== undefined,
    update: (reply: unknown, key: ApiCacheKey) => placeOf(key)?.update(reply, updateItem),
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

/** Updates an item in all cached replies, after the service has sent a newer version of it. */
export function useEditItem() {
  const editCache = useEditCache();
  return useCallback(
    <Kind extends ItemKind>(...item: Parameters<typeof updateInCopies<Kind>>) => {
      const { matches, update } = updateInCopies(...item);
      editCache(matches, update);
    },
    [editCache],
  );
}
