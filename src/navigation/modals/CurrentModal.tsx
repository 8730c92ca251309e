import { useCallback, useEffect } from 'react';

import { lazyPart } from '@/core/lazyParts';
import { useEffectEvent } from '@/lib/hooks';

import { Awaited, useTurn, type Turns } from '../turns';
import { OwnModalContext } from './ModalContext';
import type { ModalElement } from './ModalContext';

const Modal = lazyPart(
  () => import('@/components/sheets/Modal').then(module => module.Modal),
  Awaited,
);

interface Props {
  element: ModalElement;
  visible: boolean;
  hide: () => void;
  onHidden: () => void;
}

function OpenModal({ element, visible, hide, onHidden }: Props) {
  const { modalInline, backdropOpacity = 0.5, ...motion } = element.props;

  // Taken away while it closes, it could never report that it has gone.
  const leave = useEffectEvent(() => {
    if (!visible) onHidden();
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
      onSwipeComplete={hide}
      onDismiss={hide}
      onHidden={onHidden}
    >
      <OwnModalContext value={hide}>{element}</OwnModalContext>
    </Modal>
  );
}

export function CurrentModal({ turns }: { turns: Turns<ModalElement> }) {
  const { head, visible } = useTurn(turns);
  const element = head?.item;
  const hide = useCallback(() => turns.dismiss(item => item === element), [turns, element]);
  if (!head) return null;
  return (
    <OpenModal
      key={head.key}
      element={head.item}
      visible={visible}
      hide={hide}
      onHidden={() => turns.hasLeft(head)}
    />
  );
}
