import { useMemo } from 'react';

import { ReduxActions, useAppDispatch, type ModalQueueItem, type QueuedModal } from '@/core/store';

export const enqueueAction = (payload: QueuedModal) =>
  ({ type: ReduxActions.EnqueueAction, payload }) as const;

/** Removes the given entry, or else the first one. */
export const popAction = (payload?: ModalQueueItem) =>
  ({ type: ReduxActions.PopAction, payload }) as const;

export const updateProcessing = (processing: boolean) =>
  ({ type: ReduxActions.UpdateProcessing, payload: { processing } }) as const;

export function useModalManagerAction() {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      enqueueAction: (modal: QueuedModal) => void dispatch(enqueueAction(modal)),
      popAction: (item?: ModalQueueItem) => void dispatch(popAction(item)),
      updateProcessing: (processing: boolean) => void dispatch(updateProcessing(processing)),
    }),
    [dispatch],
  );
}
