import { memo } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { Colors, useSafeDimensions } from '@/core/theme';

import { touches } from '../layout/touches';
import { stickyOpacity } from './headerMotion';
import { touchMode } from './touchMode';

interface StickyHeaderProps {
  /** Scroll offset of the content below. */
  y: SharedValue<number>;
  /** Where in the content the original stands. */
  offset: number;
  /** Distance from the status area; by default a toolbar's height. */
  top?: number;
  children?: ReactNode;
}

/** A copy of something in the content, pinned under the toolbar once the original has passed there. */
export const StickyHeader = memo(function StickyHeader({
  y,
  offset,
  top: distance,
  children,
}: StickyHeaderProps) {
  const safe = useSafeDimensions();
  const top = (distance || safe.headerHeight) + safe.top;
  const threshold = offset - top;

  const appearing = useAnimatedStyle(() => ({
    opacity: stickyOpacity(y.get(), threshold),
    ...touchMode(y.get() > threshold),
  }));
  return (
    <Animated.View style={[styles.layer, { top }, appearing]}>
      <View style={touches['box-none']}>{children}</View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    backgroundColor: Colors.backgroundColor,
  },
});
