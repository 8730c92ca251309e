import { createContext, useContext } from 'react';

import type { Turns } from '../turns';
import type { ModalElement } from './modalOptionProps';

interface Modals {
  turns: Turns<ModalElement>;
  /** Takes over the showing until the returned function is called. */
  addPortal: () => () => void;
}

/** What hides the modal that the caller stands in, and no other. */
export const OwnModalContext = createContext<(() => void) | undefined>(undefined);

export const ModalContext = createContext<Modals | undefined>(undefined);

export function useModalContext() {
  const modals = useContext(ModalContext);
  if (!modals) throw new Error('useModalManager needs to be inside a Modal Context');
  return modals;
}
