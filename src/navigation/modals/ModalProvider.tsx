import { memo, type ReactNode, useCallback, useMemo, useState, useEffect } from 'react';

import { PortalHost } from '@/components/portal/Portal';
import { lazyPart } from '@/core/lazyParts';
import { useEffectEvent } from '@/lib/hooks';

import { createTurns, Awaited, useTurn, type Turns } from '../turns';
import {
  ModalContext,
  useModalContext,
  type ModalElement,
  OwnModalContext,
} from './useModalManager';

/**
 * While it is there, the elements of all modals live in its place, so that they may use what is provided
 * there. They are drawn over all screens either way.
 */
export function ModalPortal() {
  const { turns, addPortal } = useModalContext();
  useEffect(addPortal, [addPortal]);
  return <CurrentModal turns={turns} />;
}

const createModals = () => createTurns<ModalElement>(({ props }) => props.onModalClose?.());

/** Keeps the line of modals, and the layer over all screens on which they and the sheets are drawn. */
export const ModalProvider = memo(function ModalProvider({ children }: { children: ReactNode }) {
  const [turns] = useState(createModals);
  const [portals, setPortals] = useState(0);
  const addPortal = useCallback(() => {
    setPortals(count => count + 1);
    return () => setPortals(count => count - 1);
  }, []);
  const modals = useMemo(() => ({ turns, addPortal }), [turns, addPortal]);

  return (
    <ModalContext.Provider value={modals}>
      <PortalHost>
        {children}
        {portals === 0 ? <CurrentModal turns={turns} /> : null}
      </PortalHost>
    </ModalContext.Provider>
  );
});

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

function CurrentModal({ turns }: { turns: Turns<ModalElement> }) {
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
