import { useCallback } from 'react';

import { useEditCache } from '@/core/cache';

import type { ItemKind, Items } from './items';
import { places, type Change } from './places';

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
