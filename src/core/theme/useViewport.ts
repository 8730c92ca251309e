import { useMemo } from 'react';

import { STD_WIDTH } from '@/lib/utils';

import { useFrame } from './useFrame';

/** A square window is neither. */
export const useOrientation = () => {
  const { width, height } = useViewport();
  return useMemo(() => ({ landscape: width > height, portrait: height > width }), [width, height]);
};

/** The app's part of the window in whole points, where it begins, and sizes drawn for the reference screen shrunk to a narrower one. */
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
