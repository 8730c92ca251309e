import { useMemo } from 'react';

import { useModalContext } from './ModalContext';
import type { ModalElement } from './modalOptionProps';

/** Shows any element as a modal, after those that were shown before it. */
export function useModalManager() {
  const { turns } = useModalContext();
  return useMemo(
    () => ({
      /** `delay` in milliseconds: the element takes its place in the line after it. */
      show(element: ModalElement, delay?: number) {
        if (delay) setTimeout(() => turns.show(element), delay);
        else turns.show(element);
      },
      hide: turns.hide,
    }),
    [turns],
  );
}
