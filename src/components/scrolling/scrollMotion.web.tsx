import { useCallback, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import type { RefObject } from 'react';
import { ScrollView, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { MovingViewProps, ScrollOffset } from './scrollOffset';

// As on phones, but without the animation library, so that no page has to wait for its code.

function createOffset(): ScrollOffset {
  const listeners = new Map<number, (offset: number) => void>();
  let offset = 0;
  return {
    get: () => offset,
    set(next) {
      offset = next as number;
      listeners.forEach(listener => listener(offset));
    },
    addListener: (id, listener) => void listeners.set(id, listener),
    removeListener: id => void listeners.delete(id),
  };
}

export function useOffsetOf(scrollView: RefObject<ScrollView | null>): ScrollOffset {
  const [y] = useState(createOffset);
  useEffect(() => {
    const element = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return undefined;
    const follow = () => y.set(element.scrollTop);
    follow();
    element.addEventListener('scroll', follow);
    return () => element.removeEventListener('scroll', follow);
  }, [scrollView, y]);
  return y;
}

export const FollowedScrollView = ScrollView;

export function useFollowedScrolling(onScrolled?: (offset: number) => void) {
  const [y] = useState(createOffset);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    y.set(nativeEvent.contentOffset.y);
    onScrolled?.(nativeEvent.contentOffset.y);
  };
  return { y, onScroll };
}

let lastId = 0;

/** Rerenders only when `read` returns something else. */
function useValueAt<T extends string | boolean>(y: ScrollOffset, read: (offset: number) => T) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const id = ++lastId;
      y.addListener(id, onChange);
      return () => y.removeListener(id);
    },
    [y],
  );
  return useSyncExternalStore(subscribe, () => read(y.get()));
}

export const useHasPassed = (y: ScrollOffset, offset: number) => useValueAt(y, now => now > offset);

export function MovingView({ y, styleAt, style, ...view }: MovingViewProps) {
  const text = useValueAt(y, offset => JSON.stringify(styleAt(offset)));
  const moved = useMemo(() => JSON.parse(text), [text]);
  return <View {...view} style={[style, moved]} />;
}
