import { useMemo } from 'react';

import { useViewport } from './useViewport';

/** A square window is neither. */
export const useOrientation = () => {
  const { width, height } = useViewport();
  return useMemo(() => ({ landscape: width > height, portrait: height > width }), [width, height]);
};
