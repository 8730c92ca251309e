import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { Colors, useViewport } from '@/core/theme';

import { Column } from '../layout/boxes';

/** The width of the bar: the whole window's when the end of the content is reached. */
function readWidth(y: number, contentHeight: number, windowHeight: number, windowWidth: number) {
  'worklet';
  const length = contentHeight - windowHeight;
  // Nothing to scroll, or not measured yet.
  if (length <= 0) return 0;
  return interpolate(y, [0, length], [0, windowWidth], Extrapolation.CLAMP);
}

interface ScrollProgressProps {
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
