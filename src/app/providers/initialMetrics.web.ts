import type { Metrics } from 'react-native-safe-area-context';

/** Most browsers keep nothing free; what others do is measured right after the first frame. */
export const initialMetrics: Metrics = {
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
