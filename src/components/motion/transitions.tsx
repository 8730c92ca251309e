import { memo, useEffect, type ReactNode, useMemo } from 'react';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  Easing,
  Keyframe,
} from 'react-native-reanimated';

import { parseInline, type InlineStyle } from '@/core/theme';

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

/** The children fade out as soon as they are shown, and stay invisible. */
export const FadeOutComponent = memo(function FadeOutComponent({ visible, ...fading }: FadeProps) {
  return visible ? <Fading {...fading} /> : null;
});

interface SlideInBottomProps {
  visible?: boolean;
  children?: ReactNode;
  inline?: InlineStyle;
  /** Milliseconds. */
  delay?: number;
  duration?: number;
  /** Offsets below its final place, in points, at which the movement begins and ends. */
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
    // Hidden and shown again, it is already in its place.
    if (visible) offset.set(withDelay(delay, withTiming(to, { duration })));
  }, [visible, delay, duration, to, offset]);

  if (!visible) return null;
  return <Animated.View style={[moved, parseInline(inline)]}>{children}</Animated.View>;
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
