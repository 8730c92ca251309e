import type { ReactElement } from 'react';

import type { ModalOptionProps } from './modalOptionProps';

export type QueuedElement = { key: number; element: ReactElement<ModalOptionProps> };

/** What is on screen: the first of the queue, opening or closing. */
export type ModalState = { head?: QueuedElement; visible: boolean };

/** Shows elements one at a time, first come, first shown. */
export function createModalQueue() {
  const waiting: QueuedElement[] = [];
  const listeners = new Set<() => void>();
  let state: ModalState = { visible: false };
  let shown = 0;

  const update = (visible: boolean) => {
    state = { head: waiting[0], visible };
    listeners.forEach(listener => listener());
  };

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    show(element: ReactElement<ModalOptionProps>) {
      waiting.push({ key: shown++, element });
      if (waiting.length === 1) update(true);
    },
    /** Lets the element on screen leave; the next one comes when it has gone. */
    hide() {
      if (state.visible) update(false);
    },
    hasLeft(gone: QueuedElement) {
      if (waiting[0] !== gone) return;
      waiting.shift();
      update(waiting.length > 0);
      gone.element.props.onModalClose?.();
    },
  };
}

export type ModalQueue = ReturnType<typeof createModalQueue>;
