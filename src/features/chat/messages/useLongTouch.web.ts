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
    const ended = new AbortController();
    const options = { passive: true, signal: ended.signal };
    const cancel = () => clearTimeout(timer);
    const start = ({ target }: TouchEvent) => {
      cancel();
      timer = setTimeout(() => {
        const menu = new MouseEvent('contextmenu', { bubbles: true, cancelable: true });
        target?.dispatchEvent(menu);
      }, LONG_MS);
    };
    frame.addEventListener('touchstart', start, options);
    for (const type of ['touchmove', 'touchend', 'touchcancel', 'contextmenu'])
      frame.addEventListener(type, cancel, options);
    return () => {
      cancel();
      ended.abort();
    };
  }, [list]);
}
