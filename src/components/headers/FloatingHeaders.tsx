import { memo, useCallback, useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, useSafeDimensions } from '@/core/theme';

import { touches } from '../layout/boxes';
import { NextFrame } from '../loading/NextFrame';
import { MovingView, useHasPassed } from '../scrolling/scrollMotion';
import type { ScrollOffset } from '../scrolling/scrollOffset';
import { IsVisible } from '../system/IsVisible';
import { headerOpacity, headerTakesTouches, stickyOpacity, touchMode } from './headerMotion';

interface AnimatedHeaderProps {
  /** Scroll offset of the content below. */
  y: ScrollOffset;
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
  const styleAt = useCallback(
    (offset: number) => {
      'worklet';
      return {
        opacity: headerOpacity(offset, startY, endY),
        ...touchMode(headerTakesTouches(offset, startY)),
      };
    },
    [startY, endY],
  );
  const isPageVisible = useContext(IsVisible);
  const hasAppeared = useHasPassed(y, Math.max((startY + endY) / 2, 0));
  return (
    <MovingView y={y} styleAt={styleAt} style={[styles.header, { height }]}>
      <View style={touches['box-none']}>
        <IsVisible value={isPageVisible && hasAppeared}>{header}</IsVisible>
      </View>
    </MovingView>
  );
});

interface StickyHeaderProps {
  /** Scroll offset of the content below. */
  y: ScrollOffset;
  /** The original's offset inside the content. */
  offset: number;
  /** Distance from the status area; by default a toolbar's height. */
  top?: number;
  children?: ReactNode;
}

/** A copy of an element in the content, pinned under the toolbar once the original has scrolled past it. */
export const StickyHeader = memo(function StickyHeader({
  y,
  offset,
  top: distance,
  children,
}: StickyHeaderProps) {
  const safe = useSafeDimensions();
  const top = (distance || safe.headerHeight) + safe.top;
  const threshold = offset - top;

  const styleAt = useCallback(
    (scrolled: number) => {
      'worklet';
      return { opacity: stickyOpacity(scrolled, threshold), ...touchMode(scrolled > threshold) };
    },
    [threshold],
  );
  return (
    <MovingView y={y} styleAt={styleAt} style={[styles.sticky, { top }]}>
      <View style={touches['box-none']}>{children}</View>
    </MovingView>
  );
});

interface Props {
  /** Scroll offset of the content below. */
  y: ScrollOffset;
  header?: ReactNode;
  stickyHeader?: ReactNode;
  stickyHeaderOffset?: number;
}

/** What lists and scroll views show over their content once that has scrolled. */
export const FloatingHeaders = ({ y, header, stickyHeader, stickyHeaderOffset = 0 }: Props) => (
  <NextFrame>
    {header ? <AnimatedHeader y={y} header={header} /> : null}
    {stickyHeader ? (
      <StickyHeader y={y} offset={stickyHeaderOffset}>
        {stickyHeader}
      </StickyHeader>
    ) : null}
  </NextFrame>
);

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  sticky: { position: 'absolute', left: 0, right: 0, backgroundColor: Colors.backgroundColor },
});
