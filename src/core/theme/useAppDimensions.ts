import { useMemo } from 'react';

import { roundToDecimal, STD_WIDTH } from '@/lib/utils';

import { useSafeDimensions } from './useSafeDimensions';
import { useViewport } from './useViewport';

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
