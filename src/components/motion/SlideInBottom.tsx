import { memo, useEffect } from 'react';
import type { ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

interface SlideInBottomProps {
  visible?: boolean;
  children?: ReactNode;
  inline?: InlineStyle;
  /** Milliseconds. */
  delay?: number;
  duration?: number;
  /** Points below its place at which it begins and ends. */
  from?: number;
  to?: number;
}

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
    offset.set(visible ? withDelay(delay, withTiming(to, { duration })) : from);
  }, [visible, delay, duration, from, to, offset]);

  if (!visible) return null;
  return <Animated.View style={[moved, parseInline(inline)]}>{children}</Animated.View>;
});
