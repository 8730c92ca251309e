import { useCallback } from 'react';

import { combineUpdates, useIsPending, useOptimisticUpdate, type CacheUpdate } from '@/core/cache';
import type { ApiResult } from '@/core/requests';
import { withChanged } from '@/lib/utils';
import { useShowErrorAlert } from '@/navigation/alerts';

import { updateInCopies, useFindItem } from './copies';
import type { ItemKind, Items } from './items';

interface Change<Item> {
  /** Returns the new values of some fields. Must be idempotent, as some copies may already have them. */
  to: (item: Item) => Partial<Item>;
  /**
   * Changes with the same scope are sent one after the other. By default these are the changes of the same fields
   * of an item.
   */
  scope?: string;
  /** Leave it out if the service already has the change. */
  send?: () => Promise<ApiResult>;
  /** What else changes with the item, such as the number of bookmarks. */
  also?: CacheUpdate[];
  /** Names the caller in the error alert. Without it, the caller tells the user. */
  source?: string;
}

export interface ChangeResult {
  /** If the change was skipped for a later one, whether that one succeeded. */
  success: boolean;
  error?: string;
  /** Whether the user sees that the change has failed, because the item has its former values again. */
  isReverted: boolean;
}

const scopeOf = (kind: ItemKind, id: string, scope: string | string[]) =>
  [kind, id, scope].join(' ');

/** Whether a change with this scope is shown that the service hasn't accepted yet. */
export const useIsChanging = (...change: Parameters<typeof scopeOf>) =>
  useIsPending(scopeOf(...change));

/** Optimistic update of an item in all cached replies. If it fails, the user sees an alert. */
export function useChangeItem() {
  const findItem = useFindItem();
  const updateOptimistically = useOptimisticUpdate();
  const showErrorAlert = useShowErrorAlert();

  return useCallback(
    async <Kind extends ItemKind>(
      kind: Kind,
      id: string,
      { to, scope, send, source, also = [] }: Change<Items[Kind]>,
    ): Promise<ChangeResult> => {
      const update = (item: Items[Kind]) => withChanged(item, to(item));
      const item = findItem(kind, id);
      const fields = Object.keys(item ? to(item) : {}).sort();
      const cacheUpdate = combineUpdates([updateInCopies(kind, id, update), ...also]);
      const { result, isLatest } = await updateOptimistically({
        ...cacheUpdate,
        scope: scopeOf(kind, id, scope ?? fields),
        send,
      });
      const { error, errorCode } = result;
      if (!error || !isLatest) return { success: !error, error, isReverted: false };

      if (source) showErrorAlert({ source, error, errorCode });
      const current = findItem(kind, id);
      return { success: false, error, isReverted: !current || update(current) !== current };
    },
    [findItem, updateOptimistically, showErrorAlert],
  );
}
