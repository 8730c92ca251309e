import { useCallback } from 'react';

import { holdsPages, unpaginateKey, useApiCache, useEditCache } from '@/core/cache';

import type { ItemKind, Items } from './items';
import { places, type Change } from './places';

/** Looks for a cached copy of an item, first under its own key. It never fetches. */
export function useFindItem() {
  const cache = useApiCache();
  return useCallback(
    <Kind extends ItemKind>(kind: Kind, id: string) => {
      const found: Items[Kind][] = [];
      const look = ((other: ItemKind, item: Items[Kind]) => {
        if (other === kind && item.id === id) found.push(item);
        return item;
      }) as Change;
      const keys = [...cache.keys()];
      for (const { mayHold, change } of places)
        for (const key of keys.filter(name => mayHold(unpaginateKey(name), id))) {
          const value: unknown = cache.peek(key)?.data;
          if (value)
            (holdsPages(key) ? (value as unknown[]) : [value]).map(one => change(one, look));
          if (found.length) return found[0];
        }
      return undefined;
    },
    [cache],
  );
}

/**
 * Changes an item in every cached reply that holds it, all in the same moment. Questions of packs
 * change by their own id, inside their packs as well. Resolves to the keys whose running fetch it
 * dropped.
 */
export function useEditItem() {
  const editCache = useEditCache();
  return useCallback(
    async <Kind extends ItemKind>(
      kind: Kind,
      id: string,
      update: (item: Items[Kind]) => Items[Kind],
    ) => {
      const change = ((found: ItemKind, item: Items[Kind]) =>
        found === kind && item.id === id ? update(item) : item) as Change;
      const edits = places.map(place =>
        editCache(
          key => place.mayHold(key, id),
          value => place.change(value, change),
        ),
      );
      return (await Promise.all(edits)).flat();
    },
    [editCache],
  );
}
