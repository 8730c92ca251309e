import { memo } from 'react';
import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { containerMotion } from './containerMotion';

export interface AnimatedContainerProps {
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
