import { useCallback, useEffect, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle, Pressable } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import { Colors, useViewport, withAlpha } from '@/core/theme';

import { ModalScope } from '../portal/ModalScope';
import { Portal } from '../portal/Portal';
import { PressShield } from '../pressing/PressShield';
import { modalMotion, type ModalAnimation } from './modalMotion';
import type { SwipeDirection } from './swipe';
import { useShown } from './useShown';
import { type InnerScroll, useSwipeToClose } from './useSwipeToClose';

export interface ModalLayerProps {
  visible: boolean;
  children?: ReactNode;
  /** Positions the content. By default it is centred, with a margin. */
  style?: StyleProp<ViewStyle>;
  /** Covers everything in its host; otherwise only the parent. */
  coverScreen?: boolean;
  backdropOpacity?: number;
  animationIn?: ModalAnimation;
  animationOut?: ModalAnimation;
  /** In milliseconds. */
  animationInTiming?: number;
  animationOutTiming?: number;
  /** How far it slides up or down. The default is the window's height, unless it is at the bottom edge. */
  travel?: number;
  onBackdropPress?: () => void;
  /** Called on the phone's back button and on Escape. */
  onBackButtonPress?: () => void;
  swipeDirection?: SwipeDirection | SwipeDirection[];
  swipeThreshold?: number;
  onSwipeComplete?: () => void;
  /** A scroll view in the content, which has priority over the swipe. */
  scroll?: InnerScroll;
  /** Called when the content has left the screen. */
  onHidden?: () => void;
  accessibilityLabel?: string;
}

/** A dialog over a dimmed screen. It never hides itself: it reports, and its caller changes `visible`. */
export function ModalLayer({
  visible,
  children,
  style,
  coverScreen = true,
  backdropOpacity = 0.7,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  animationInTiming = 300,
  animationOutTiming = 300,
  travel,
  onBackdropPress,
  onBackButtonPress,
  swipeDirection,
  swipeThreshold = 100,
  onSwipeComplete,
  scroll,
  onHidden,
  accessibilityLabel,
}: ModalLayerProps) {
  const { width, height } = useViewport();
  const { gesture, x, y, speed } = useSwipeToClose({
    direction: swipeDirection,
    threshold: swipeThreshold,
    onSwipe: useCallback(() => onSwipeComplete?.(), [onSwipeComplete]),
    scroll,
  });
  const { mounted, shown } = useShown({
    visible,
    enter: animationInTiming,
    leave: animationOutTiming,
    onHidden,
    speed,
    distance: travel ?? height,
  });
  useEffect(() => {
    if (!mounted) [x, y, speed].forEach(value => value.set(0));
  }, [mounted, x, y, speed]);

  const animation = visible ? animationIn : animationOut;
  const place = useAnimatedStyle(() => {
    const motion = modalMotion(animation, shown.get(), width, travel ?? height);
    return {
      opacity: motion.opacity,
      transform: [{ translateX: motion.x + x.get() }, { translateY: motion.y + y.get() }],
    };
  });

  if (!mounted) return null;

  const content = (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.content, { margin: width * 0.05 }, style, place]}
    >
      {children}
    </Animated.View>
  );
  const layer = (
    <ModalScope
      active={visible}
      onRequestClose={onBackButtonPress}
      accessibilityLabel={accessibilityLabel}
    >
      {visible ? (
        <ModalBackdrop opacity={backdropOpacity} shown={shown} onPress={onBackdropPress} />
      ) : null}
      {swipeDirection ? (
        <GestureDetector gesture={gesture} userSelect="auto">
          {content}
        </GestureDetector>
      ) : (
        content
      )}
      {/* Also while the dialog leaves, so that a double tap on a button in it doesn't reach the screen below. */}
      <PressShield isVisible={visible} wasThere={false} />
    </ModalScope>
  );
  return coverScreen ? <Portal>{layer}</Portal> : layer;
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  content: { flex: 1, justifyContent: 'center' },
});

interface ModalBackdropProps {
  opacity: number;
  shown: SharedValue<number>;
  onPress?: () => void;
}

/** Hidden from screen readers, as they have their own gesture to close a dialog. */
function ModalBackdrop({ opacity, shown, onPress }: ModalBackdropProps) {
  // Not with `opacity`: Chrome would dim the screen twice behind a message's menu.
  const dimmed = withAlpha(Colors.black, opacity);
  const dimming = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(shown.get(), [0, 1], [Colors.transparent, dimmed]),
  }));
  return (
    <Pressable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      testID="modal_backdrop"
      onPress={onPress}
      style={styles.backdrop}
    >
      <Animated.View style={[StyleSheet.absoluteFill, dimming]} />
    </Pressable>
  );
}
