import { useMemo } from 'react';

import { useAppDispatch, type ModalQueueItem, type QueuedModal } from '@/core/store';

import { enqueueAction, popAction, updateProcessing } from './modalManagerActions';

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
