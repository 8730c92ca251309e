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
  /** Whether the finger is on the scroll view and not beside it. */
  touched: SharedValue<boolean>;
}

export function useInnerScroll(isOpen: boolean) {
  const offset = useSharedValue(0);
  const touched = useSharedValue(false);
  useEffect(() => {
    // When the dialog opens again, its content starts at the top.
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
  /** After a shorter distance the dialog returns to its place, unless it was a flick. */
  threshold: number;
  onSwipe: () => void;
  /** Has priority over the swipe until it is scrolled to its top. */
  scroll?: InnerScroll;
}

/** Lets a dialog follow the finger, and reports swipes that were far or fast enough. */
export function useSwipeToClose({ direction, threshold, onSwipe, scroll }: Options) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** The finger's speed when it released a dialog that closes. */
  const speed = useSharedValue(0);
  /** How far the finger has scrolled the content inside. Only the rest of the way moves the dialog. */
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
