import {
  type ReactElement,
  type Ref,
  type ReactNode,
  memo,
  useCallback,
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

import { pageOffset, progressOf } from './carouselPlaces';
import { reach } from './SwiperPage';
import { useSwipe, useTurning } from './useTurning';

export interface CarouselHandle {
  next: () => void;
  prev: () => void;
  scrollTo: (target: { index: number; animated?: boolean }) => void;
}

interface InfiniteCarouselProps<Item> {
  data: Item[];
  renderItem: (page: { item: Item; index: number }) => ReactElement | null;
  defaultIndex?: number;
  /** Goes on from the last page to the first. */
  loop?: boolean;
  /** How many pages are drawn on each side. */
  windowSize?: number;
  /** Both as large as the window unless given. */
  width?: number;
  height?: number;
  /** Lets the finger turn the pages. */
  enabled?: boolean;
  autoPlay?: boolean;
  /** In milliseconds. */
  autoPlayInterval?: number;
  onSnapToItem?: (index: number) => void;
  /** Called while the pages move: by how many points, and the page with its fraction. */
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
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: width * pageOffset(index, position.get(), count, loops) }],
  }));
  return (
    <Animated.View {...reach(isCurrent)} style={[StyleSheet.absoluteFill, place]}>
      {children}
    </Animated.View>
  );
}

/** Calls `turn` again and again, unless the system asks for less motion. Each new `page` begins a new wait. */
function useAutoPlay(isOn: boolean, ms: number, page: number, turn: () => void) {
  const isCalm = useReducedMotion();
  useEffect(() => {
    if (!isOn || isCalm) return;
    const timer = setTimeout(turn, ms);
    return () => clearTimeout(timer);
  }, [isOn, isCalm, ms, page, turn]);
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

  const { position, page, turnTo, turnBy } = useTurning({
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

/** Pages side by side that turn round, by code unless the finger may turn them too. */
export const InfiniteCarousel = memo(Carousel) as typeof Carousel;

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
