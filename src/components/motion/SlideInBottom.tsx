import { memo, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { parseInline } from '@/core/theme';

import type { SlideInBottomProps } from './motionProps';

export const SlideInBottom = memo(function SlideInBottom({
  visible,
  children,
  inline,
  delay = 0,
  duration = 400,
  from = 100,
  to = 0,
}: SlideInBottomProps) {
  const offset = useSharedValue(from);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  useEffect(() => {
    // Hidden and shown again, it is already in its place.
    if (visible) offset.set(withDelay(delay, withTiming(to, { duration })));
  }, [visible, delay, duration, to, offset]);

  if (!visible) return null;
  return <Animated.View style={[moved, parseInline(inline)]}>{children}</Animated.View>;
});
