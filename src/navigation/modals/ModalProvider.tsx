import { memo, useCallback, useMemo, useState, type ReactNode } from 'react';

import { PortalHost } from '@/components/portal/PortalHost';

import { createTurns } from '../turns';
import { CurrentModal } from './CurrentModal';
import { ModalContext } from './ModalContext';
import type { ModalElement } from './modalOptionProps';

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
