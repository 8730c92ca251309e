import { memo, useEffect, useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import { View } from 'react-native';
import type { CellRendererProps } from 'react-native';

import { rowId } from './messageRows';
import type { MessageRow } from './messageRows';

const tellers = new WeakMap<Element, () => void>();
let observer: ResizeObserver | undefined;

const observe = (element: Element, tell: () => void) => {
  observer ??= new ResizeObserver(entries =>
    entries.forEach(({ target }) => tellers.get(target)?.()),
  );
  tellers.set(element, tell);
  observer.observe(element);
  return () => observer?.unobserve(element);
};

/**
 * Tells the list how high a message is. The platform's own way asks every element up to the top of the page where
 * it stands, for each message anew, which takes most of the time while one flicks through a chat.
 */
function Cell({ onLayout, children, style }: CellRendererProps<MessageRow>) {
  const cell = useRef<View>(null);
  const tell = useRef(onLayout);
  useLayoutEffect(() => {
    tell.current = onLayout;
  });
  useLayoutEffect(() => {
    const element = cell.current as unknown as HTMLElement;
    return observe(element, () => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
      const layout = { x, y, width, height };
      tell.current?.({ nativeEvent: { layout } } as Parameters<NonNullable<typeof onLayout>>[0]);
    });
  }, []);
  return (
    <View ref={cell} style={style}>
      {children}
    </View>
  );
}

/** The list draws all of them anew whenever it adds some; a message looks as before unless its row is another. */
export const ListCell = memo(Cell, (before, after) => before.item === after.item);

/**
 * An upside-down list has its newest message first, and so would screen readers begin with it. The order in
 * which a browser hands its rows on to them can be told apart from the order in which they stand.
 */
export function useReadingOrder(list: RefObject<View | null>) {
  useEffect(() => {
    const owner = list.current as unknown as HTMLElement | null;
    if (!owner) return;
    let request = 0;
    const tell = () => {
      request = 0;
      const ids = [...owner.querySelectorAll(`[id^="${rowId('')}"]`)].map(({ id }) => id);
      owner.setAttribute('aria-owns', ids.reverse().join(' '));
    };
    const observer = new MutationObserver(() => {
      request ||= requestAnimationFrame(tell);
    });
    observer.observe(owner, { childList: true, subtree: true });
    tell();
    return () => {
      observer.disconnect();
      cancelAnimationFrame(request);
    };
  }, [list]);
}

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
