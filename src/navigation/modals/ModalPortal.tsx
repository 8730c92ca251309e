import { useLayoutEffect } from 'react';

import { CurrentModal } from './CurrentModal';
import { useModalContext } from './ModalContext';

/**
 * While it is there, the elements of all modals live in its place, so that they may use what is provided
 * there. They are drawn over all screens either way.
 */
export function ModalPortal() {
  const { turns, addPortal } = useModalContext();
  useLayoutEffect(addPortal, [addPortal]);
  return <CurrentModal turns={turns} />;
}
