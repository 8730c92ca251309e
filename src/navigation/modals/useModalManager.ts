import { useMemo, type ReactElement } from 'react';

import { useModalContext } from './ModalContext';
import type { ModalOptionProps } from './modalOptionProps';

/** Shows any element as a modal, after those that were shown before it. */
export function useModalManager() {
  const { queue } = useModalContext();
  return useMemo(
    () => ({
      /** `delay` in milliseconds: the element takes its place in the queue after it. */
      show(element: ReactElement<ModalOptionProps>, delay?: number) {
        if (delay) setTimeout(() => queue.show(element), delay);
        else queue.show(element);
      },
      hide: queue.hide,
    }),
    [queue],
  );
}
