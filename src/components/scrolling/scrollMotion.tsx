import { useEffect, useState, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { MovingViewProps, ScrollOffset } from './scrollOffset';

/** Follows a scroll view, beside the view's own `onScroll`. */
export function useOffsetOf(scrollView: RefObject<ScrollView | null>): ScrollOffset {
  const animatedRef = useAnimatedRef<ScrollView>();
  // Must run before the effect below, which reads this ref.
  useEffect(() => {
    if (scrollView.current) animatedRef(scrollView.current);
  }, [scrollView, animatedRef]);
  return useScrollOffset(animatedRef);
}

/** Its `onScroll` can be the handler of `useFollowedScrolling`. */
export const FollowedScrollView = Animated.ScrollView as unknown as typeof ScrollView;

/** `onScrolled` should be memoised. It is called with the new offset, on the JS thread. */
export function useFollowedScrolling(onScrolled?: (offset: number) => void) {
  const y = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    y.set(contentOffset.y);
    if (onScrolled) scheduleOnRN(onScrolled, contentOffset.y);
  });
  return { y: y as ScrollOffset, onScroll };
}

/** Whether the page has scrolled further than `offset`. */
export function useHasPassed(y: ScrollOffset, offset: number) {
  const [hasPassed, setPassed] = useState(false);
  useAnimatedReaction(
    () => y.get() > offset,
    (now, before) => {
      if (now !== before) scheduleOnRN(setPassed, now);
    },
    [y, offset],
  );
  return hasPassed;
}

/** A view that moves or fades while a page scrolls. */
export function MovingView({ y, styleAt, style, ...view }: MovingViewProps) {
  const moved = useAnimatedStyle(() => styleAt(y.get()));
  return <Animated.View {...view} style={[style, moved]} />;
}
