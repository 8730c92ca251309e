import { createContext, useContext, type ReactElement, useMemo } from 'react';

import type { ModalProps } from '@/components/sheets/Modal';
import type { InlineStyle } from '@/core/theme';

import { useDisplayed, type DisplayQueue } from '../displayQueue';

/** Props of the surrounding modal that an element can set through its own props. */
export type ModalOptionProps = Pick<
  ModalProps,
  'backdropOpacity' | 'swipeDirection' | 'animationIn' | 'animationOut' | 'coverScreen'
> & {
  /** Places the content, as "m:0" for the full width. */
  modalInline?: InlineStyle;
  /** Called when the modal has closed. The next one is already visible. */
  onModalClose?: () => void;
};

export type ModalElement = ReactElement<ModalOptionProps>;

interface Modals {
  queue: DisplayQueue<ModalElement>;
  /** Takes over rendering the modals until the returned function is called. */
  addPortal: () => () => void;
}

/** Hides only the modal that contains the caller. */
export const OwnModalContext = createContext<(() => void) | undefined>(undefined);

export const ModalContext = createContext<Modals | undefined>(undefined);

export function useModalContext() {
  const modals = useContext(ModalContext);
  if (!modals) throw new Error('useModalManager needs to be inside a Modal Context');
  return modals;
}

/** Whether a modal is open. The others wait until it has closed. */
export const useIsModalOpen = () => useDisplayed(useModalContext().queue).head !== undefined;

/** Shows elements as modals, one after the other. What follows an activity is shown by `ModalManager`. */
export function useModalManager() {
  const { queue } = useModalContext();
  const hideOwn = useContext(OwnModalContext);
  return useMemo(
    () => ({
      /**
       * Adds an element to the queue, after `delay` milliseconds. Returns a function that closes only this
       * element, even if the user has already moved on.
       */
      show(element: ModalElement, delay = 0): () => void {
        if (!delay) return queue.show(element);
        let hideIt: (() => void) | undefined;
        const timer = setTimeout(() => (hideIt = queue.show(element)), delay);
        return () => (hideIt ? hideIt() : clearTimeout(timer));
      },
      /** Called inside a modal, closes only that one, no matter when. */
      hide: hideOwn ?? queue.hide,
    }),
    [queue, hideOwn],
  );
}
