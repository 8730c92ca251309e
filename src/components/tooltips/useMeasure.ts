import { useCallback, useState } from 'react';
import type { View } from 'react-native';

/** Size and place in the window. */
export interface Measurement {
  w: number;
  h: number;
  x: number;
  y: number;
}

export function useMeasure() {
  const [measurement, setMeasurement] = useState<Measurement>();
  const getMeasure = useCallback((view: View | null) => {
    view?.measureInWindow((x, y, w, h) => setMeasurement({ w, h, x, y }));
  }, []);
  return { measurement, getMeasure };
}
