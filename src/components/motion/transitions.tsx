import { memo, useEffect, type ReactNode, useMemo } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  Easing,
  Keyframe,
} from 'react-native-reanimated';

import { parseInline } from '@/core/theme';

import type { FadeProps } from './motionProps';

function Fading({ children, inline, duration = 120, delay = 0 }: FadeProps) {
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withDelay(delay, withTiming(0, { duration })));
  }, [opacity, delay, duration]);
  return <Animated.View style={[parseInline(inline), fade]}>{children}</Animated.View>;
}

/** The children fade out as soon as they are shown, and stay invisible. */
export const FadeOutComponent = memo(function FadeOutComponent({ visible, ...fading }: FadeProps) {
  return visible ? <Fading {...fading} /> : null;
});

interface SlideOutTopAndFadeOutProps {
  visible?: boolean;
  children?: ReactNode;
  /** How far it moves on leaving, in points; upwards if negative. */
  translateY?: number;
  /** Milliseconds. */
  duration?: number;
}

export const SlideOutTopAndFadeOut = memo(function SlideOutTopAndFadeOut({
  visible,
  children,
  translateY = -100,
  duration = 500,
}: SlideOutTopAndFadeOutProps) {
  const leaving = useMemo(
    () =>
      new Keyframe({
        from: { opacity: 1, transform: [{ translateY: 0 }] },
        to: { opacity: 0, transform: [{ translateY }], easing: Easing.inOut(Easing.quad) },
      }).duration(duration),
    [translateY, duration],
  );

  if (!visible) return null;
  return <Animated.View exiting={leaving}>{children}</Animated.View>;
});
