import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { android } from '@/lib/config';

const ANDROID_TOP = 8;
const HEADER_HEIGHT = android() ? 56 : 44;
const TAB_BAR_HEIGHT = 50;

/** The insets, with at least `minimum` kept free where the device has none at the top or bottom. */
export const useSafeDimensions = (minimum = 22) => {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return useMemo(
    () => ({
      top: android() ? ANDROID_TOP : top || minimum,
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
