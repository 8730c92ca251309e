import { useEffect } from 'react';
import type { RefObject } from 'react';
import type { View } from 'react-native';

const LONG_MS = 500;

/** Some browsers open their menu for the mouse only: here a long touch counts as asking for it too. */
export function useLongTouch(list: RefObject<View | null>) {
  useEffect(() => {
    const frame = list.current as unknown as HTMLElement | null;
    if (!frame) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let wasLong = false;
    const ended = new AbortController();
    const { signal } = ended;
    const cancel = () => clearTimeout(timer);

    const start = ({ target }: TouchEvent) => {
      cancel();
      wasLong = false;
      timer = setTimeout(() => {
        const menu = new MouseEvent('contextmenu', { bubbles: true, cancelable: true });
        target?.dispatchEvent(menu);
        wasLong = menu.defaultPrevented;
      }, LONG_MS);
    };
    const end = (event: TouchEvent) => {
      cancel();
      // Letting go would press what has come up under the finger.
      if (wasLong) event.preventDefault();
    };

    frame.addEventListener('touchstart', start, { passive: true, signal });
    frame.addEventListener('touchend', end, { signal });
    for (const type of ['touchmove', 'touchcancel', 'contextmenu'])
      frame.addEventListener(type, cancel, { passive: true, signal });
    return () => {
      cancel();
      ended.abort();
    };
  }, [list]);
}
