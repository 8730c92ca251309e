import { useCallback, useState } from 'react';
import type { View } from 'react-native';

import { useViewport } from '@/core/theme';

/** Size and place in the app's part of the window. */
export interface Measurement {
  w: number;
  h: number;
  x: number;
  y: number;
}

export function useMeasure() {
  const { x: left, y: top } = useViewport();
  const [measurement, setMeasurement] = useState<Measurement>();
  const getMeasure = useCallback(
    (view: View | null) =>
      view?.measureInWindow((x, y, w, h) => setMeasurement({ w, h, x: x - left, y: y - top })),
    [left, top],
  );
  return { measurement, getMeasure };
}
