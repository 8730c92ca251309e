import type { Metrics } from 'react-native-safe-area-context';

const { offsetWidth: width, offsetHeight: height } = document.documentElement;

/** Most browsers have no insets; those of others are measured right after the first frame. */
export const initialMetrics: Metrics = {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
