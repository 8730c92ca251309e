import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { Modal } from '@/components/sheets/Modal';

import type { ModalQueue, QueuedElement } from './modalQueue';

type Props = { queue: ModalQueue; modal: QueuedElement; visible: boolean };

function OpenModal({ queue, modal, visible }: Props) {
  const { element } = modal;
  const { modalInline, backdropOpacity = 0.5, ...motion } = element.props;

  // Taken away while it closes, it could never report that it has gone.
  const leave = useEffectEvent(() => {
    if (!visible) queue.hasLeft(modal);
  });
  useEffect(() => () => leave(), []);

  return (
    <Modal
      visible={visible}
      inline={modalInline}
      backdropOpacity={backdropOpacity}
      animationIn={motion.animationIn}
      animationOut={motion.animationOut}
      swipeDirection={motion.swipeDirection}
      coverScreen={motion.coverScreen}
      onSwipeComplete={queue.hide}
      onDismiss={queue.hide}
      onHidden={() => queue.hasLeft(modal)}
    >
      {element}
    </Modal>
  );
}

export function CurrentModal({ queue }: { queue: ModalQueue }) {
  const { head, visible } = useSyncExternalStore(queue.subscribe, queue.getState);
  return head ? <OpenModal key={head.key} queue={queue} modal={head} visible={visible} /> : null;
}
