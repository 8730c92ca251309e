import { memo, useEffect } from 'react';
import type { ReactNode } from 'react';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

interface FadeProps {
  visible?: boolean;
  children?: ReactNode;
  inline?: InlineStyle;
  /** Milliseconds. */
  duration?: number;
  delay?: number;
}

export const FadeInComponent = memo(function FadeInComponent({
  visible,
  children,
  inline,
  duration = 120,
  delay = 0,
}: FadeProps) {
  if (!visible) return null;
  return (
    <Animated.View entering={FadeIn.duration(duration).delay(delay)} style={parseInline(inline)}>
      {children}
    </Animated.View>
  );
});

function Fading({ children, inline, duration = 120, delay = 0 }: FadeProps) {
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withDelay(delay, withTiming(0, { duration })));
  }, [opacity, delay, duration]);
  return <Animated.View style={[parseInline(inline), fade]}>{children}</Animated.View>;
}

/** The children fade away as they appear, and stay gone. */
export const FadeOutComponent = memo(function FadeOutComponent({ visible, ...fading }: FadeProps) {
  return visible ? <Fading {...fading} /> : null;
});
