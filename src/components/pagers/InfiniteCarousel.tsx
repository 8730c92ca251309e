import {
  type ReactElement,
  type Ref,
  type ReactNode,
  memo,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { type StyleProp, type ViewStyle, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  type SharedValue,
  useAnimatedReaction,
  useReducedMotion,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { type InlineStyle, parseInline, useViewport } from '@/core/theme';

import { PressShield } from '../pressing/PressShield';
import { IsVisible } from '../system/IsVisible';
import { pageOffset, progressOf } from './carouselPlaces';
import { inertUnless, overflow } from './SwiperPage';
import { useSwipe, useCarouselPosition } from './useCarouselPosition';

export interface CarouselHandle {
  next: () => void;
  prev: () => void;
  scrollTo: (target: { index: number; animated?: boolean }) => void;
}

interface InfiniteCarouselProps<Item> {
  data: Item[];
  renderItem: (page: { item: Item; index: number }) => ReactElement | null;
  defaultIndex?: number;
  /** The last page is followed by the first. */
  loop?: boolean;
  /** How many pages are drawn on each side. */
  windowSize?: number;
  /** By default the size of the window. */
  width?: number;
  height?: number;
  /** Allows swiping. */
  enabled?: boolean;
  autoPlay?: boolean;
  /** In milliseconds. */
  autoPlayInterval?: number;
  onSnapToItem?: (index: number) => void;
  /** Called while the pages move, with the offset in points and the position in pages, such as 1.5. */
  onProgressChange?: (offset: number, absoluteProgress: number) => void;
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselHandle>;
}

interface CarouselPageProps {
  index: number;
  count: number;
  loops: boolean;
  width: number;
  position: SharedValue<number>;
  isCurrent: boolean;
  children: ReactNode;
}

function CarouselPage({
  index,
  count,
  loops,
  width,
  position,
  isCurrent,
  children,
}: CarouselPageProps) {
  const isVisible = useContext(IsVisible);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: width * pageOffset(index, position.get(), count, loops) }],
  }));
  return (
    <Animated.View {...inertUnless(isCurrent)} style={[StyleSheet.absoluteFill, place]}>
      <IsVisible value={isVisible && isCurrent}>{children}</IsVisible>
      <PressShield isVisible={isCurrent} />
    </Animated.View>
  );
}

/** Calls `turn` at regular intervals, unless motion is reduced. Each new `page` restarts the interval. */
function useAutoPlay(isOn: boolean, ms: number, page: number, turn: () => void) {
  const isMotionReduced = useReducedMotion();
  useEffect(() => {
    if (!isOn || isMotionReduced) return;
    const timer = setTimeout(turn, ms);
    return () => clearTimeout(timer);
  }, [isOn, isMotionReduced, ms, page, turn]);
}

function Carousel<Item>({
  data,
  renderItem,
  defaultIndex = 0,
  loop = true,
  windowSize = 2,
  width,
  height,
  enabled = false,
  autoPlay = false,
  autoPlayInterval = 1000,
  onSnapToItem,
  onProgressChange,
  inline,
  style,
  ref,
}: InfiniteCarouselProps<Item>) {
  const viewport = useViewport();
  const pageWidth = width ?? viewport.width;
  const count = data.length;
  const loops = loop && count > 1;

  const { position, page, turnTo, turnBy } = useCarouselPosition({
    count,
    loops,
    start: defaultIndex,
    onSettled: useCallback((index: number) => onSnapToItem?.(index), [onSnapToItem]),
  });
  useImperativeHandle(
    ref,
    () => ({
      next: () => turnBy(1),
      prev: () => turnBy(-1),
      scrollTo: ({ index, animated = false }) => turnBy(index - page, animated),
    }),
    [turnBy, page],
  );
  const [isHeld, hold] = useState(false);
  useAutoPlay(
    autoPlay && loops && !isHeld,
    autoPlayInterval,
    page,
    useCallback(() => turnBy(1), [turnBy]),
  );
  const swipe = useSwipe({ enabled, width: pageWidth, position, turnTo, onHold: hold });

  const reports = onProgressChange !== undefined;
  const report = useCallback(
    (offset: number, progress: number) => onProgressChange?.(offset, progress),
    [onProgressChange],
  );
  useAnimatedReaction(
    () => position.get(),
    now => {
      if (reports) scheduleOnRN(report, -now * pageWidth, progressOf(now, count));
    },
  );

  const size = { width: pageWidth, height: height ?? viewport.height };
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="auto">
      <View style={[styles.window, size, parseInline(inline), style]}>
        {data.map((item, index) =>
          Math.abs(pageOffset(index, page, count, loops)) > windowSize ? null : (
            <CarouselPage
              key={index}
              {...{ index, count, loops, position }}
              width={pageWidth}
              isCurrent={index === page}
            >
              {renderItem({ item, index })}
            </CarouselPage>
          ),
        )}
      </View>
    </GestureDetector>
  );
}

/** A carousel of pages. It is turned by code and, if `enabled`, by swiping. */
export const InfiniteCarousel = memo(Carousel) as typeof Carousel;

const styles = StyleSheet.create({ window: { overflow } });
