import { memo, useEffect, useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import { View } from 'react-native';
import type { CellRendererProps } from 'react-native';

import { rowId } from './messageRows';
import type { MessageRow } from './messageRows';

const callbacks = new WeakMap<Element, () => void>();
let observer: ResizeObserver | undefined;

const observe = (element: Element, onResize: () => void) => {
  observer ??= new ResizeObserver(entries =>
    entries.forEach(({ target }) => callbacks.get(target)?.()),
  );
  callbacks.set(element, onResize);
  observer.observe(element);
  return () => observer?.unobserve(element);
};

/**
 * Reports the height of a message to the list. React Native Web's own measurement reads the position of every
 * parent element, for each message, which takes up most of the time while scrolling fast.
 */
function Cell({ onLayout, children, style }: CellRendererProps<MessageRow>) {
  const cell = useRef<View>(null);
  const latestOnLayout = useRef(onLayout);
  useLayoutEffect(() => {
    latestOnLayout.current = onLayout;
  });
  useLayoutEffect(() => {
    const element = cell.current as unknown as HTMLElement;
    return observe(element, () => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
      const layout = { x, y, width, height };
      latestOnLayout.current?.({ nativeEvent: { layout } } as Parameters<
        NonNullable<typeof onLayout>
      >[0]);
    });
  }, []);
  return (
    <View ref={cell} style={style}>
      {children}
    </View>
  );
}

/** The list rerenders all cells whenever it adds some. A cell only has to when its row has changed. */
export const ListCell = memo(Cell, (before, after) => before.item === after.item);

/**
 * In an inverted list the newest message comes first, also for screen readers.
 * `aria-owns` gives them the right order.
 */
export function useReadingOrder(list: RefObject<View | null>) {
  useEffect(() => {
    const owner = list.current as unknown as HTMLElement | null;
    if (!owner) return;
    let request = 0;
    const updateOrder = () => {
      request = 0;
      const ids = [...owner.querySelectorAll(`[id^="${rowId('')}"]`)].map(({ id }) => id);
      owner.setAttribute('aria-owns', ids.reverse().join(' '));
    };
    const observer = new MutationObserver(() => {
      request ||= requestAnimationFrame(updateOrder);
    });
    observer.observe(owner, { childList: true, subtree: true });
    updateOrder();
    return () => {
      observer.disconnect();
      cancelAnimationFrame(request);
    };
  }, [list]);
}

const LONG_MS = 500;
/** A resting finger never keeps quite still. In pixels. */
const REST_RANGE = 10;

/** Some browsers open the context menu only for the mouse. This opens it on a long touch too. */
export function useLongTouch(list: RefObject<View | null>) {
  useEffect(() => {
    const frame = list.current as unknown as HTMLElement | null;
    if (!frame) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let wasLong = false;
    let begin: Pick<Touch, 'clientX' | 'clientY'> | undefined;
    const ended = new AbortController();
    const { signal } = ended;
    const cancel = () => clearTimeout(timer);

    const start = ({ target, touches }: TouchEvent) => {
      cancel();
      // Safari may use the same object again for the next events.
      begin = touches[0] && { clientX: touches[0].clientX, clientY: touches[0].clientY };
      wasLong = false;
      timer = setTimeout(() => {
        const menu = new MouseEvent('contextmenu', { bubbles: true, cancelable: true });
        target?.dispatchEvent(menu);
        wasLong = menu.defaultPrevented;
      }, LONG_MS);
    };
    const move = ({ touches: [now] }: TouchEvent) => {
      if (!begin || !now) return;
      const { clientX: x, clientY: y } = begin;
      if (Math.hypot(now.clientX - x, now.clientY - y) > REST_RANGE) cancel();
    };
    const end = (event: TouchEvent) => {
      cancel();
      // Otherwise lifting the finger would press the menu that has appeared under it.
      if (wasLong) event.preventDefault();
    };

    frame.addEventListener('touchstart', start, { passive: true, signal });
    frame.addEventListener('touchend', end, { signal });
    frame.addEventListener('touchmove', move, { passive: true, signal });
    for (const type of ['touchcancel', 'contextmenu'])
      frame.addEventListener(type, cancel, { passive: true, signal });
    return () => {
      cancel();
      ended.abort();
    };
  }, [list]);
}
