import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, useViewport } from '@/core/theme';

import { shareScrolled } from '../headers/headerMotion';
import { Column } from '../layout/boxes';
import { MovingView } from '../scrolling/scrollMotion';
import type { ScrollOffset } from '../scrolling/scrollOffset';

/** The width of the bar: the whole window's when the end of the content is reached. */
function readWidth(y: number, contentHeight: number, windowHeight: number, windowWidth: number) {
  'worklet';
  const length = contentHeight - windowHeight;
  // Nothing to scroll, or not measured yet.
  return length > 0 ? windowWidth * shareScrolled(y, 0, length) : 0;
}

interface ScrollProgressProps {
  /** Scroll offset of the text. */
  y: ScrollOffset;
  contentHeight: number;
}

export const ScrollProgress = memo(function ScrollProgress({
  y,
  contentHeight,
}: ScrollProgressProps) {
  const { width, height } = useViewport();
  const styleAt = useCallback(
    (offset: number) => {
      'worklet';
      return { width: readWidth(offset, contentHeight, height, width) };
    },
    [contentHeight, height, width],
  );
  return (
    <Column inline="h:4 bg:@tertiaryColor/25 jc:flex-start">
      <MovingView y={y} styleAt={styleAt} style={styles.fill} />
    </Column>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: Colors.tertiaryColor } });
