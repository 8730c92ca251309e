import { dequal } from 'dequal/lite';
import { useCallback } from 'react';

import { useApiMutate } from '@/core/cache';
import type { ApiResult } from '@/core/requests';
import { withChanged } from '@/lib/utils';
import { useShowErrorAlert } from '@/navigation/alerts';

import { useEditItem, useFindItem } from './copies';
import type { ItemKind, Items } from './items';
import { sendInTurn } from './wishes';

/** Something within an item that changes by itself, read and written as if it were a record of its own. */
export interface Part<Item, Fields> {
  read: (item: Item) => Fields;
  write: (item: Item, changed: Partial<NoInfer<Fields>>) => Item;
}

interface Change<Item, Fields> {
  /** Where the changed fields lie; without it in the item itself. */
  within?: Part<Item, Fields>;
  /** New values of some fields, worked out once from the copy at hand. */
  to: (fields: NoInfer<Fields>) => Partial<NoInfer<Fields>>;
  /** What the fields held, where the caller knows it: one of the copies may be older. */
  from?: Partial<NoInfer<Fields>>;
  send: () => Promise<ApiResult>;
  /** Names the caller in the error alert. Without it the caller tells the user itself. */
  source?: string;
}

export interface ChangeResult {
  /** Of several changes of the same fields the last one tells for all. */
  success: boolean;
  error?: string;
  /** The refusal has put earlier values back. */
  isRestored: boolean;
}

/** Of the fields that still hold the one values, the others. */
function swapped<Fields extends object>(held: Fields, from: Partial<Fields>, to: Partial<Fields>) {
  const names = (Object.keys(from) as (keyof Fields)[]).filter(name =>
    dequal(held[name], from[name]),
  );
  return Object.fromEntries(names.map(name => [name, to[name]])) as Partial<Fields>;
}

const itself = { read: (item: object) => item, write: withChanged };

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
    async <Kind extends ItemKind, Fields extends object = Items[Kind]>(
      kind: Kind,
      id: string,
      { within, to, from, send, source }: Change<Items[Kind], Fields>,
    ): Promise<ChangeResult> => {
      const { read, write } = within ?? (itself as unknown as Part<Items[Kind], Fields>);
      const item = findItem(kind, id);
      const fields = item && read(item);
      const wished = fields ? to(fields) : {};
      const names = Object.keys(wished) as (keyof Fields)[];
      const held = { ...fields, ...from } as Partial<Fields>;
      const before = Object.fromEntries(names.map(name => [name, held[name]])) as Partial<Fields>;
      const edited = editItem(kind, id, copy => write(copy, wished));

      const { result, agreed, isLatest } = await sendInTurn(
        [kind, id, ...names.sort()].join(' '),
        { before, wished },
        send,
        ({ error }) => !error,
      );
      const { error, errorCode } = result ?? {};
      // A read that the service answered before the change may have brought the old values back.
      const [gone, due] = error ? [wished, agreed] : [agreed, wished];
      if (isLatest) await editItem(kind, id, copy => write(copy, swapped(read(copy), gone, due)));
      for (const key of await edited) void mutate(key);

      if (isLatest && error && source) showErrorAlert({ source, error, errorCode });
      const isRestored = isLatest && Boolean(error) && !dequal(wished, agreed);
      return { success: Boolean(result) && !error, error, isRestored };
    },
    [findItem, editItem, mutate, showErrorAlert],
  );
}
