import { useEffect, useMemo } from 'react';
import { Gesture, type NativeGesture } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { activeOffset, isSwipe, speedAway, type SwipeDirection, swipeRange, within } from './swipe';

/** A scroll view inside a dialog that closes with a swipe. */
export interface InnerScroll {
  gesture: NativeGesture;
  offset: SharedValue<number>;
  /** Whether the finger lies on it, and not on what stands around it. */
  touched: SharedValue<boolean>;
}

export function useInnerScroll(isOpen: boolean) {
  const offset = useSharedValue(0);
  const touched = useSharedValue(false);
  useEffect(() => {
    // It begins at its top when the dialog opens again.
    if (!isOpen) offset.set(0);
  }, [isOpen, offset]);

  const scroll: InnerScroll = useMemo(() => {
    const gesture = Gesture.Native()
      .onBegin(() => touched.set(true))
      .onFinalize(() => touched.set(false));
    return { gesture, offset, touched };
  }, [offset, touched]);

  const onScroll = useAnimatedScrollHandler(event => {
    offset.set(event.contentOffset.y);
  });
  return { scroll, onScroll };
}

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
