import { useLayoutEffect, useRef } from 'react';
import { Platform } from 'react-native';

/** Browsers forget which element had the focus when something covers it. It gets the focus back. */
export function useReturningFocus(isOnTop: boolean) {
  const focused = useRef<Element | null>(null);
  useLayoutEffect(() => {
    if (Platform.OS !== 'web') return;
    const { activeElement, body } = document;
    if (!isOnTop) focused.current = activeElement;
    else if (activeElement === body && focused.current instanceof HTMLElement)
      focused.current.focus({ preventScroll: true });
  }, [isOnTop]);
}
