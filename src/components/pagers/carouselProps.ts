import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { InlineStyle } from '@/core/theme';

export interface CarouselHandle {
  next: () => void;
  prev: () => void;
  scrollTo: (target: { index: number; animated?: boolean }) => void;
}

export interface InfiniteCarouselProps<Item> {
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
