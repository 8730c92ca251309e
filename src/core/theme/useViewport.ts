import { useMemo } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { STD_WIDTH } from '@/lib/utils';

/** The window in whole points, and sizes drawn for the reference screen shrunk to a narrower one. */
export const useViewport = () => {
  const frame = useSafeAreaFrame();
  const width = Math.ceil(frame.width);
  const height = Math.ceil(frame.height);
  return useMemo(() => {
    const normalizeWidth = (x: number) =>
      width < STD_WIDTH ? Math.floor((width * x) / STD_WIDTH) : x;
    return { width, height, normalizeWidth };
  }, [width, height]);
};

export type Viewport = ReturnType<typeof useViewport>;
