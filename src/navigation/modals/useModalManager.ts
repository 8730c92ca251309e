import { createContext, useContext, type ReactElement, useMemo } from 'react';

import type { ModalProps } from '@/components/sheets/Modal';
import type { InlineStyle } from '@/core/theme';

import type { Turns } from '../turns';

/** What an element may ask of the modal around it, with its own props. */
export type ModalOptionProps = Pick<
  ModalProps,
  'backdropOpacity' | 'swipeDirection' | 'animationIn' | 'animationOut' | 'coverScreen'
> & {
  /** Places the content, as "m:0" for the full width. */
  modalInline?: InlineStyle;
  /** Called when the modal has gone; the next one is on screen by then. */
  onModalClose?: () => void;
};

export type ModalElement = ReactElement<ModalOptionProps>;

interface Modals {
  turns: Turns<ModalElement>;
  /** Draws the modals itself until the returned function is called. */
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
