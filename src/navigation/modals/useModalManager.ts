import { useContext, useMemo } from 'react';

import { OwnModalContext, useModalContext } from './ModalContext';
import type { ModalElement } from './ModalContext';

/** Shows any element as a modal, after those that were shown before it. */
export function useModalManager() {
  const { turns } = useModalContext();
  const hideOwn = useContext(OwnModalContext);
  return useMemo(
    () => ({
      /**
       * `delay` in milliseconds: the element takes its place in the line after it. Returns what hides
       * this element alone, for a modal that may close after its user has gone on.
       */
      show(element: ModalElement, delay = 0): () => void {
        if (!delay) return turns.show(element);
        let hideIt: (() => void) | undefined;
        const timer = setTimeout(() => (hideIt = turns.show(element)), delay);
        return () => (hideIt ? hideIt() : clearTimeout(timer));
      },
      /** Inside a modal only that one, however late it is called. */
      hide: hideOwn ?? turns.hide,
    }),
    [turns, hideOwn],
  );
}
