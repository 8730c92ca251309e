import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { pageOffset } from './carouselPlaces';
import { reach } from './reach';

interface Props {
  index: number;
  count: number;
  loops: boolean;
  width: number;
  position: SharedValue<number>;
  isCurrent: boolean;
  children: ReactNode;
}

export function CarouselPage({ index, count, loops, width, position, isCurrent, children }: Props) {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: width * pageOffset(index, position.get(), count, loops) }],
  }));
  return (
    <Animated.View {...reach(isCurrent)} style={[StyleSheet.absoluteFill, place]}>
      {children}
    </Animated.View>
  );
}
