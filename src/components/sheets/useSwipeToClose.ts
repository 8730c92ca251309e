import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { activeOffset, swipeRange, within } from './swipe';
import type { SwipeDirection } from './swipe';
import type { InnerScroll } from './useInnerScroll';

interface Options {
  direction?: SwipeDirection | SwipeDirection[];
  /** A shorter way leads back to where the dialog was. */
  threshold: number;
  onSwipe: () => void;
  /** Goes first, until it stands at its top. */
  scroll?: InnerScroll;
}

/** Lets a dialog follow the finger, and reports a swipe that went far enough. */
export function useSwipeToClose({ direction, threshold, onSwipe, scroll }: Options) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const { left, right, up, down } = swipeRange(direction);

  const gesture = useMemo(() => {
    const offset = scroll?.offset;
    const touched = scroll?.touched;
    const pan = Gesture.Pan()
      .activeOffsetX(activeOffset(left, right))
      .activeOffsetY(activeOffset(up, down))
      .onUpdate(event => {
        if (touched?.get() && offset && offset.get() > 0) return;
        x.set(within(left, event.translationX, right));
        y.set(within(up, event.translationY, down));
      })
      .onEnd(() => {
        if (Math.hypot(x.get(), y.get()) > threshold) return scheduleOnRN(onSwipe);
        x.set(withTiming(0));
        y.set(withTiming(0));
      });
    return scroll ? pan.simultaneousWithExternalGesture(scroll.gesture) : pan;
  }, [left, right, up, down, threshold, onSwipe, scroll, x, y]);

  return { gesture, x, y };
}
