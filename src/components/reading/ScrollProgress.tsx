import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { Colors, useViewport } from '@/core/theme';

import { Column } from '../layout/Column';
import { readWidth } from './readWidth';

export interface ScrollProgressProps {
  /** Scroll offset of the text. */
  y: SharedValue<number>;
  contentHeight: number;
}

export const ScrollProgress = memo(function ScrollProgress({
  y,
  contentHeight,
}: ScrollProgressProps) {
  const { width, height } = useViewport();
  const read = useAnimatedStyle(() => ({
    width: readWidth(y.get(), contentHeight, height, width),
  }));
  return (
    <Column inline="h:4 bg:@tertiaryColor/25 jc:flex-start">
      <Animated.View style={[styles.fill, read]} />
    </Column>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: Colors.tertiaryColor } });
