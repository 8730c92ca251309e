import { memo, type ReactNode } from 'react';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

/** The content grows when it is pulled down beyond its top, and moves up with the list when it scrolls. */
export function containerMotion(y: number) {
  'worklet';
  return {
    translateY: interpolate(y, [-400, 0, 1000], [-100, 0, -1000], Extrapolation.CLAMP),
    scale: interpolate(y, [-400, 0], [2, 1], Extrapolation.CLAMP),
  };
}

interface AnimatedContainerProps {
  /** Scroll offset of the list around it. */
  y: SharedValue<number>;
  children?: ReactNode;
}

export const AnimatedContainer = memo(function AnimatedContainer({
  y,
  children,
}: AnimatedContainerProps) {
  const moved = useAnimatedStyle(() => {
    const { translateY, scale } = containerMotion(y.get());
    return { transform: [{ translateY }, { scale }] };
  });
  return <Animated.View style={moved}>{children}</Animated.View>;
});
