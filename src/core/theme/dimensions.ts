import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { android } from '@/lib/config';
import { roundToDecimal, STD_WIDTH } from '@/lib/utils';

import { useFrame } from './useFrame';

const ratio = (width: number, height: number) => roundToDecimal(width / height, 4);

/** Width over height of full-width elements whose height is fixed, for a window and its safe top. */
const appDimensions = (viewportWidth: number, top: number) => {
  const width = Math.max(viewportWidth, STD_WIDTH);
  return {
    cardRatio: ratio(width - 40, 220),
    tallCardRatio: ratio(width - 40, 300),
    carouselRatio: ratio(width - 60, 220),
    shrunkRatio: ratio(width - 40, 156),
    imageRatio: ratio(width - 40, 160),
    tallImageRatio: ratio(width - 40, 240),
    imageCarouselRatio: ratio(width - 60, 160),
    coverRatio: 0.8,
    shortHeaderRatio: ratio(width, 166 + top),
    headerRatio: ratio(width, 198 + top),
    headerHeight: 236 + top,
    conversationHeaderHeight: 236 + top,
    tallHeaderRatio: ratio(width, 236 + top),
    conversationHeaderRatio: ratio(width, 190 + top),
    usTabHeight: top + ratio(width, 2.34),
    collectionItemHeight: 100,
    discussItemHeight: 113,
  };
};

export type AppDimensions = ReturnType<typeof appDimensions>;

export const useAppDimensions = (): AppDimensions => {
  const { width } = useViewport();
  const { top } = useSafeDimensions();
  return useMemo(() => appDimensions(width, top), [width, top]);
};

/** The distance between Android's status bar and the content. */
const ANDROID_GAP = 8;
const HEADER_HEIGHT = android() ? 56 : 44;
const TAB_BAR_HEIGHT = 50;

/** The insets. At the top and bottom they are at least `minimum`. */
export const useSafeDimensions = (minimum = 22) => {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return useMemo(
    () => ({
      top: android() ? top + ANDROID_GAP : top || minimum,
      bottom: bottom || minimum,
      left,
      right,
      headerHeight: HEADER_HEIGHT,
      tabBarHeight: TAB_BAR_HEIGHT,
    }),
    [top, bottom, left, right, minimum],
  );
};

export type SafeDimensions = ReturnType<typeof useSafeDimensions>;

/** A square window is neither. */
export const useOrientation = () => {
  const { width, height } = useViewport();
  return useMemo(() => ({ landscape: width > height, portrait: height > width }), [width, height]);
};

/**
 * Position and size of the app's part of the window in whole points, and a function that
 * scales widths down on narrow screens.
 */
export const useViewport = () => {
  const frame = useFrame();
  const { x, y } = frame;
  const width = Math.ceil(frame.width);
  const height = Math.ceil(frame.height);
  return useMemo(() => {
    const normalizeWidth = (x: number) =>
      width < STD_WIDTH ? Math.floor((width * x) / STD_WIDTH) : x;
    return { x, y, width, height, normalizeWidth };
  }, [x, y, width, height]);
};

export type Viewport = ReturnType<typeof useViewport>;
