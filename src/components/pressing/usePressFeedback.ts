import { useMemo, useState } from 'react';
import { Animated, Platform } from 'react-native';
import type { ViewStyle } from 'react-native';

export type Feedback = 'plain' | 'card' | 'button' | 'none';

const pressedLook: Record<Feedback, { opacity: number; scale: number }> = {
  plain: { opacity: 0.6, scale: 1 },
  card: { opacity: 1, scale: 0.98 },
  button: { opacity: 0.9, scale: 0.97 },
  none: { opacity: 1, scale: 1 },
};

/** Dims or shrinks what is under the finger, on top of the opacity and transform it has. */
export function usePressFeedback(feedback: Feedback, { opacity = 1, transform }: ViewStyle) {
  const [pressed] = useState(() => new Animated.Value(0));

  const style = useMemo(() => {
    const look = pressedLook[feedback];
    const towards = (from: number, to: number) =>
      pressed.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
    const own = Array.isArray(transform) ? transform : [];
    return {
      opacity: typeof opacity === 'number' ? towards(opacity, opacity * look.opacity) : opacity,
      transform: look.scale === 1 ? transform : [...own, { scale: towards(1, look.scale) }],
    };
  }, [feedback, opacity, transform, pressed]);

  const animate = (toValue: number) =>
    Animated.timing(pressed, {
      toValue,
      duration: 90,
      useNativeDriver: Platform.OS !== 'web',
    }).start();

  return { style, onPressIn: () => animate(1), onPressOut: () => animate(0) };
}
