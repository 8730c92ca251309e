import { dequal } from 'dequal/lite';
import { useCallback } from 'react';

import { useApiMutate } from '@/core/cache';
import type { ApiResult } from '@/core/requests';
import { withChanged } from '@/lib/utils';
import { useShowErrorAlert } from '@/navigation/alerts';

import { useEditItem, useFindItem } from './copies';
import type { ItemKind, Items } from './items';
import { sendInTurn } from './wishes';

interface Change<Item> {
  /** New values of some fields, worked out once from the copy at hand. */
  to: (item: Item) => Partial<Item>;
  /** What the fields held, where the caller knows it: one of the copies may be older. */
  from?: Partial<Item>;
  send: () => Promise<ApiResult>;
  /** Names the caller in the error alert. Without it the caller tells the user itself. */
  source?: string;
}

export interface ChangeResult {
  /** False as well when a later change of the same fields took the place of this one. */
  success: boolean;
  error?: string;
  /** The refusal has put earlier values back. */
  isRestored: boolean;
}

/** The fields that still hold the one values get the others. */
const swapped = <Item extends object>(item: Item, from: Partial<Item>, to: Partial<Item>) => {
  const names = (Object.keys(from) as (keyof Item)[]).filter(name =>
    dequal(item[name], from[name]),
  );
  const values = Object.fromEntries(names.map(name => [name, to[name]]));
  return withChanged(item, values as Partial<Item>);
};

/**
 * Changes an item in all its copies at once and tells the service. When that fails, each field gets
 * its earlier value back unless it has changed again, and the user is told.
 */
export function useChangeItem() {
  const findItem = useFindItem();
  const editItem = useEditItem();
  const mutate = useApiMutate();
  const showErrorAlert = useShowErrorAlert();

  return useCallback(
    async <Kind extends ItemKind>(
      kind: Kind,
      id: string,
      { to, from, send, source }: Change<Items[Kind]>,
    ): Promise<ChangeResult> => {
      const item = findItem(kind, id);
      const wished = item ? to(item) : {};
      const names = Object.keys(wished) as (keyof Items[Kind])[];
      const held = { ...item, ...from } as Partial<Items[Kind]>;
      const before = Object.fromEntries(names.map(name => [name, held[name]])) as typeof wished;
      const edited = editItem(kind, id, copy => withChanged(copy, wished));

      const { result, agreed, isLatest } = await sendInTurn(
        [kind, id, ...names.sort()].join(' '),
        { before, wished },
        send,
        ({ error }) => !error,
      );
      const { error, errorCode } = result ?? {};
      // A read that the service answered before the change may have brought the old values back.
      if (isLatest)
        await editItem(kind, id, copy =>
          error ? swapped(copy, wished, agreed) : swapped(copy, agreed, wished),
        );
      for (const key of await edited) void mutate(key);

      if (error && source) showErrorAlert({ source, error, errorCode });
      const isRestored = isLatest && Boolean(error) && !dequal(wished, agreed);
      return { success: Boolean(result) && !error, error, isRestored };
    },
    [findItem, editItem, mutate, showErrorAlert],
  );
}
