import { memo, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CellRendererProps } from 'react-native';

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
