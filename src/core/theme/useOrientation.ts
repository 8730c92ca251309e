import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

/** A square window is neither. */
export const useOrientation = () => {
  const { width, height } = useWindowDimensions();
  return useMemo(() => ({ landscape: width > height, portrait: height > width }), [width, height]);
};
