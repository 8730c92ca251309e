import { memo, useMemo } from 'react';
import type { ReactNode } from 'react';
import Animated, { Easing, Keyframe } from 'react-native-reanimated';

interface SlideOutTopAndFadeOutProps {
  visible?: boolean;
  children?: ReactNode;
  /** Points by which it leaves; upwards when negative. */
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
