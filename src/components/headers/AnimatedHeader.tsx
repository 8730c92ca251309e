import { memo } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { touches } from '../layout/touches';
import { headerOpacity, headerTakesTouches } from './headerMotion';
import { touchMode } from './touchMode';

interface AnimatedHeaderProps {
  /** Scroll offset of the content below. */
  y: SharedValue<number>;
  header: ReactNode;
  /** Offsets between which it appears. */
  startY?: number;
  endY?: number;
  height?: number;
}

export const AnimatedHeader = memo(function AnimatedHeader({
  y,
  header,
  startY = 44,
  endY = 80,
  height,
}: AnimatedHeaderProps) {
  const appearing = useAnimatedStyle(() => ({
    opacity: headerOpacity(y.get(), startY, endY),
    ...touchMode(headerTakesTouches(y.get(), startY)),
  }));
  return (
    <Animated.View style={[styles.layer, { height }, appearing]}>
      <View style={touches['box-none']}>{header}</View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
