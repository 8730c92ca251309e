import { useMemo, useState } from 'react';
import { Animated, Pressable, type ViewStyle } from 'react-native';

import { Styles } from '@/core/theme';

import {
  type Feedback,
  FEEDBACK_MS,
  type FeedbackPressableProps,
  pressedLook,
} from './pressedLook';

function usePressFeedback(feedback: Feedback, { opacity = 1, transform }: ViewStyle) {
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
    Animated.timing(pressed, { toValue, duration: FEEDBACK_MS, useNativeDriver: true }).start();

  return { style, onPressIn: () => animate(1), onPressOut: () => animate(0) };
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Dims or shrinks while it is pressed, in addition to its own opacity and transform. */
export function FeedbackPressable({
  feedback: kind,
  look,
  onPressIn,
  onPressOut,
  ...rest
}: FeedbackPressableProps) {
  const feedback = usePressFeedback(kind, look);
  return (
    <AnimatedPressable
      {...rest}
      onPressIn={event => {
        feedback.onPressIn();
        onPressIn?.(event);
      }}
      onPressOut={event => {
        feedback.onPressOut();
        onPressOut?.(event);
      }}
      style={[Styles.column, look, feedback.style]}
    />
  );
}
