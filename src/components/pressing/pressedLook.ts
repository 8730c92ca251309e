import type { ReactNode, Ref } from 'react';
import type { PressableProps, View, ViewStyle } from 'react-native';

export type Feedback = 'plain' | 'card' | 'button' | 'none';

export const pressedLook: Record<Feedback, { opacity: number; scale: number }> = {
  plain: { opacity: 0.6, scale: 1 },
  card: { opacity: 1, scale: 0.98 },
  button: { opacity: 0.9, scale: 0.97 },
  none: { opacity: 1, scale: 1 },
};

/** How long the change takes, in milliseconds. */
export const FEEDBACK_MS = 90;

export interface FeedbackPressableProps extends Omit<PressableProps, 'style' | 'children'> {
  feedback: Feedback;
  look: ViewStyle;
  children?: ReactNode;
  ref?: Ref<View>;
}
