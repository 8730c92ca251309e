import { type ReactNode, type Ref, useMemo, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type Insets,
  Platform,
  Pressable as PlatformPressable,
  type PressableProps as PlatformProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { type InlineStyle, parseInline, Styles } from '@/core/theme';

import { vibrateMedium } from '../haptics';
import { useButtonRole } from './useButtonRole';

type Feedback = 'plain' | 'card' | 'button' | 'none';

const pressedLook: Record<Feedback, { opacity: number; scale: number }> = {
  plain: { opacity: 0.6, scale: 1 },
  card: { opacity: 1, scale: 0.98 },
  button: { opacity: 0.9, scale: 0.97 },
  none: { opacity: 1, scale: 1 },
};

/** Dims or shrinks the element while it is pressed, in addition to its own opacity and transform. */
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
    Animated.timing(pressed, {
      toValue,
      duration: 90,
      useNativeDriver: Platform.OS !== 'web',
    }).start();

  return { style, onPressIn: () => animate(1), onPressOut: () => animate(0) };
}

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

const AnimatedPressable = Animated.createAnimatedComponent(PlatformPressable);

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
