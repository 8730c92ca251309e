import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { activeOffset, isSwipe, speedAway, swipeRange, within } from './swipe';
import type { SwipeDirection } from './swipe';
import type { InnerScroll } from './useInnerScroll';

interface Options {
  direction?: SwipeDirection | SwipeDirection[];
  /** A shorter way leads back to where the dialog was, unless it was a flick. */
  threshold: number;
  onSwipe: () => void;
  /** Goes first, until it stands at its top. */
  scroll?: InnerScroll;
}

/** Lets a dialog follow the finger, and reports a swipe that went far or was quick enough. */
export function useSwipeToClose({ direction, threshold, onSwipe, scroll }: Options) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** At which the finger let go of a dialog that closes. */
  const speed = useSharedValue(0);
  /** What the finger has moved the content inside by; the dialog follows only from there on. */
  const scrolled = useSharedValue(0);
  const { left, right, up, down } = swipeRange(direction);

  const gesture = useMemo(() => {
    const offset = scroll?.offset;
    const touched = scroll?.touched;
    const pan = Gesture.Pan()
      .activeOffsetX(activeOffset(left, right))
      .activeOffsetY(activeOffset(up, down))
      .onStart(() => scrolled.set(0))
      .onUpdate(event => {
        if (touched?.get() && offset && offset.get() > 0 && y.get() <= 0) {
          scrolled.set(event.translationY);
          return;
        }
        x.set(within(left, event.translationX, right));
        y.set(within(up, event.translationY - scrolled.get(), down));
      })
      .onEnd(({ velocityX, velocityY }) => {
        const moved = { x: x.get(), y: y.get() };
        const away = speedAway(moved, { x: velocityX, y: velocityY });
        if (isSwipe(Math.hypot(moved.x, moved.y), away, threshold)) {
          speed.set(away);
          scheduleOnRN(onSwipe);
          return;
        }
        x.set(withTiming(0));
        y.set(withTiming(0));
      });
    return scroll ? pan.simultaneousWithExternalGesture(scroll.gesture) : pan;
  }, [left, right, up, down, threshold, onSwipe, scroll, x, y, speed, scrolled]);

  return { gesture, x, y, speed };
}
