import { Pressable, type ViewStyle } from 'react-native';

import { Styles } from '@/core/theme';

import {
  type Feedback,
  FEEDBACK_MS,
  type FeedbackPressableProps,
  pressedLook,
} from './pressedLook';

function pressedStyle(feedback: Feedback, { opacity = 1, transform }: ViewStyle): ViewStyle {
  const look = pressedLook[feedback];
  const own = Array.isArray(transform) ? transform : [];
  return {
    opacity: typeof opacity === 'number' ? opacity * look.opacity : opacity,
    transform: look.scale === 1 ? transform : [...own, { scale: look.scale }],
  };
}

const motion = {
  transitionProperty: 'opacity, transform',
  transitionDuration: `${FEEDBACK_MS}ms`,
} as ViewStyle;

/** As on phones, but the browser animates. `Animated` would render at every frame, even while a list scrolls. */
export const FeedbackPressable = ({ feedback, look, ...rest }: FeedbackPressableProps) => (
  <Pressable
    {...rest}
    style={({ pressed }) => [Styles.column, look, motion, pressed && pressedStyle(feedback, look)]}
  />
);
