import { memo, useCallback, useEffect } from 'react';

import { useScreenFocused } from '@/components/system/useScreenFocused';
import { store, useAppSelector, type ModalQueueItem } from '@/core/store';

import { usePostActivity } from './PostActivityProvider';
import { popAction } from './useModalManagerAction';

/** Banners outlive the screen they began on: the next one must not begin them again. */
const begun = new WeakSet<ModalQueueItem>();

/** Some report their end twice. */
function dismiss(entry: ModalQueueItem) {
  if (!store.getState().modalManager.actionQueue.includes(entry)) return;
  entry.onDismiss?.();
  store.dispatch(popAction(entry));
}

function Entry({ entry }: { entry: ModalQueueItem }) {
  const { modals, banners } = usePostActivity();
  const end = useCallback(() => dismiss(entry), [entry]);
  const Modal = modals[entry.type];
  const startBanner = banners[entry.type];

  useEffect(() => {
    if (Modal || begun.has(entry)) return;
    begun.add(entry);
    if (startBanner) startBanner(entry.extraProps, end);
    else end();
  }, [entry, Modal, startBanner, end]);

  return Modal ? <Modal {...entry.extraProps} onDismiss={end} /> : null;
}

/** Shows, on the screen in front, what follows the activities completed before: one after the other. */
export const ModalManager = memo(function ModalManager() {
  const { actionQueue, processing } = useAppSelector(state => state.modalManager);
  const isFocused = useScreenFocused();
  const [head] = actionQueue;
  if (!head || processing || !isFocused) return null;
  return <Entry key={`${head.type} ${head.triggeredAt}`} entry={head} />;
});
