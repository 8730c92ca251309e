import { Extrapolation, interpolate } from 'react-native-reanimated';

/** How far the bar reaches: across the whole window once the end of the content has come up. */
export function readWidth(
  y: number,
  contentHeight: number,
  windowHeight: number,
  windowWidth: number,
) {
  'worklet';
  const length = contentHeight - windowHeight;
  // Nothing to scroll, or not measured yet.
  if (length <= 0) return 0;
  return interpolate(y, [0, length], [0, windowWidth], Extrapolation.CLAMP);
}
