import { memo, useCallback, useMemo, useState, type ReactNode } from 'react';

import { PortalHost } from '@/components/portal/PortalHost';

import { CurrentModal } from './CurrentModal';
import { ModalContext } from './ModalContext';
import { createModalQueue } from './modalQueue';

/** Keeps the queue of modals, and the layer over all screens on which they and the sheets are drawn. */
export const ModalProvider = memo(function ModalProvider({ children }: { children: ReactNode }) {
  const [queue] = useState(createModalQueue);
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
