import { memo, type ReactNode, useCallback, useLayoutEffect, useMemo, useState } from 'react';

import { PortalHost } from '@/components/portal/Portal';

import { createTurns } from '../turns';
import { CurrentModal } from './CurrentModal';
import { ModalContext, useModalContext } from './ModalContext';
import type { ModalElement } from './ModalContext';

/**
 * While it is there, the elements of all modals live in its place, so that they may use what is provided
 * there. They are drawn over all screens either way.
 */
export function ModalPortal() {
  const { turns, addPortal } = useModalContext();
  useLayoutEffect(addPortal, [addPortal]);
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
