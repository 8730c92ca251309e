import { memo, type ReactNode, useCallback, useMemo, useState, useEffect } from 'react';

import { DialogLoading } from '@/components/loading/DelayedLoading';
import { PortalHost } from '@/components/portal/Portal';
import { lazyPart } from '@/core/lazyParts';

import { createDisplayQueue, useDisplayed, type DisplayQueue } from '../displayQueue';
import {
  ModalContext,
  useModalContext,
  type ModalElement,
  OwnModalContext,
} from './useModalManager';

/**
 * While mounted, the elements of all modals are rendered here, so that they can use the contexts of this
 * place. They are displayed over all screens in any case.
 */
export function ModalPortal() {
  const { queue, addPortal } = useModalContext();
  useEffect(addPortal, [addPortal]);
  return <CurrentModal queue={queue} />;
}

function createModals(): DisplayQueue<ModalElement> {
  const queue = createDisplayQueue<ModalElement>(({ props }) => props.onModalClose?.());
  return {
    ...queue,
    show(element) {
      // Users who wait for the code press again. The last press counts.
      if (!Modal.isLoaded()) queue.dismiss(({ type }) => type === element.type);
      return queue.show(element);
    },
  };
}

/**
 * Provides the queue of modals and renders the current one. Modals and sheets are displayed over all screens.
 */
export const ModalProvider = memo(function ModalProvider({ children }: { children: ReactNode }) {
  const [queue] = useState(createModals);
  const [portals, setPortals] = useState(0);
  const addPortal = useCallback(() => {
    setPortals(count => count + 1);
    return () => setPortals(count => count - 1);
  }, []);
  const modals = useMemo(() => ({ queue, addPortal }), [queue, addPortal]);

  return (
    <ModalContext.Provider value={modals}>
      <PortalHost>
        {children}
        {portals === 0 ? <CurrentModal queue={queue} /> : null}
      </PortalHost>
    </ModalContext.Provider>
  );
});

const Modal = lazyPart(
  () => import('@/components/sheets/Modal').then(module => module.Modal),
  ({ visible }) => (visible ? <DialogLoading /> : null),
);

function CurrentModal({ queue }: { queue: DisplayQueue<ModalElement> }) {
  const { head, visible } = useDisplayed(queue);
  const element = head?.item;
  const hide = useCallback(() => queue.dismiss(item => item === element), [queue, element]);
  if (!head) return null;
  const { modalInline, backdropOpacity = 0.5, ...motion } = head.item.props;
  return (
    <Modal
      key={head.key}
      visible={visible}
      inline={modalInline}
      backdropOpacity={backdropOpacity}
      animationIn={motion.animationIn}
      animationOut={motion.animationOut}
      swipeDirection={motion.swipeDirection}
      coverScreen={motion.coverScreen}
      onSwipeComplete={hide}
      onDismiss={hide}
    >
      <OwnModalContext value={hide}>{element}</OwnModalContext>
    </Modal>
  );
}
