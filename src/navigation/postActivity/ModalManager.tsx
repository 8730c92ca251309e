import { memo, useCallback, useEffect } from 'react';

import { useScreenFocused } from '@/components/system/useScreenFocused';
import { isOutdated, store, useAppSelector, type ModalQueueItem } from '@/core/store';

import { usePostActivity } from './PostActivityProvider';
import { popAction } from './useModalManagerAction';

/** A banner may still be visible when the next screen opens, which must not start it again. */
const startedBanners = new WeakSet<ModalQueueItem>();

/** Some modals report their end twice. */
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
    if (Modal || startedBanners.has(entry)) return;
    startedBanners.add(entry);
    if (startBanner) startBanner(entry.extraProps, end);
    else end();
  }, [entry, Modal, startBanner, end]);

  return Modal ? <Modal {...entry.extraProps} onDismiss={end} /> : null;
}

/**
 * Shows the modals and banners that follow completed activities, one after the other, on the visible screen. Other modals
 * are shown by `useModalManager`.
 */
export const ModalManager = memo(function ModalManager() {
  const { actionQueue, processing } = useAppSelector(state => state.modalManager);
  const isFocused = useScreenFocused();
  const head = actionQueue.find(entry => !isOutdated(entry));
  if (!head || processing || !isFocused) return null;
  return <Entry key={`${head.type} ${head.triggeredAt}`} entry={head} />;
});
