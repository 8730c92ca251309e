import { memo, type ReactNode } from 'react';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

/** Pulled beyond its top the content grows, and it moves up with the list afterwards. */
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
