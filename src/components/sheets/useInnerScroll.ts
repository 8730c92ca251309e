import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import type { NativeGesture } from 'react-native-gesture-handler';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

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
