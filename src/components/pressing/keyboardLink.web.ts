import type { KeyboardEvent } from 'react';

/** Props for a text that is a link. Without them browsers neither focus it nor open it with Enter. */
export const keyboardLink = {
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key === 'Enter') event.currentTarget.click();
  },
};
