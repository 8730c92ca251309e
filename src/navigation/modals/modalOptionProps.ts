import type { ReactElement } from 'react';

import type { ModalProps } from '@/components/sheets/Modal';
import type { InlineStyle } from '@/core/theme';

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
