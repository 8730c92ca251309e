import type { ReactNode, Ref } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Platform,
  type PressableProps as PlatformProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { type InlineStyle, parseInline } from '@/core/theme';

import { vibrateMedium } from '../haptics';
import { FeedbackPressable } from './FeedbackPressable';
import { useButtonRole } from './useButtonRole';

/** Browsers have no hit slop, so an empty element that extends beyond the control takes the touches. */
function HitArea({ slop }: { slop: Insets | number }) {
  const { top, right, bottom, left } =
    typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  const edges = {
    top: -(top ?? 0),
    right: -(right ?? 0),
    bottom: -(bottom ?? 0),
    left: -(left ?? 0),
  };
  return <View style={[styles.layer, edges]} />;
}

const styles = StyleSheet.create({ layer: { position: 'absolute' } });

export interface PressableProps extends Omit<PlatformProps, 'style' | 'children'> {
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
  /** The haptic feedback for each press. */
  vibrate?: 'medium' | 'none';
  /** Shrinks slightly while pressed, as cards do. */
  resize?: boolean;
  /** Shrinks slightly while pressed, as buttons do. */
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
  ...rest
}: PressableProps) {
  const press = (event: GestureResponderEvent) => {
    if (vibrate === 'medium') vibrateMedium();
    onPress?.(event);
  };

  return (
    <FeedbackPressable
      {...rest}
      {...useButtonRole(accessibilityRole, ref)}
      hitSlop={hitSlop}
      onPress={onPress && press}
      feedback={noFeedback ? 'none' : resize ? 'card' : button ? 'button' : 'plain'}
      look={parseInline(inline, style)}
    >
      {Platform.OS === 'web' && hitSlop ? <HitArea slop={hitSlop} /> : null}
      {children}
    </FeedbackPressable>
  );
}
