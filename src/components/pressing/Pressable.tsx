import type { ReactNode, Ref } from 'react';
import { Animated, Platform, Pressable as PlatformPressable } from 'react-native';
import type {
  GestureResponderEvent,
  PressableProps as PlatformProps,
  StyleProp,
  View,
  ViewStyle,
} from 'react-native';

import { Styles, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { vibrateMedium } from '../haptics';
import { HitArea } from './HitArea';
import { useButtonRole } from './useButtonRole';
import { usePressFeedback } from './usePressFeedback';

const AnimatedPressable = Animated.createAnimatedComponent(PlatformPressable);

export interface PressableProps extends Omit<PlatformProps, 'style' | 'children'> {
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
  /** The haptic that comes with every press. */
  vibrate?: 'medium' | 'none';
  /** Gives way under the finger as a card does. */
  resize?: boolean;
  /** Gives way under the finger as a button does. */
  button?: boolean;
  noFeedback?: boolean;
}

export function Pressable({
  inline,
  style,
  children,
  ref,
  vibrate = 'none',
  resize,
  button,
  noFeedback,
  accessibilityRole = 'button',
  hitSlop,
  onPress,
  onPressIn,
  onPressOut,
  ...rest
}: PressableProps) {
  const look: ViewStyle = parseInline(inline, style);
  const kind = noFeedback ? 'none' : resize ? 'card' : button ? 'button' : 'plain';
  const feedback = usePressFeedback(kind, look);

  const press = (event: GestureResponderEvent) => {
    if (vibrate === 'medium') vibrateMedium();
    onPress?.(event);
  };

  return (
    <AnimatedPressable
      {...rest}
      {...useButtonRole(accessibilityRole, ref)}
      hitSlop={hitSlop}
      onPress={onPress && press}
      onPressIn={event => {
        feedback.onPressIn();
        onPressIn?.(event);
      }}
      onPressOut={event => {
        feedback.onPressOut();
        onPressOut?.(event);
      }}
      style={[Styles.column, look, feedback.style]}
    >
      {Platform.OS === 'web' && hitSlop ? <HitArea slop={hitSlop} /> : null}
      {children}
    </AnimatedPressable>
  );
}
