import { Extrapolation, interpolate } from 'react-native-reanimated';

// `y` is how far the content has moved up: 0 at its top, negative while it is pulled below it.

export function headerOpacity(y: number, startY: number, endY: number) {
  'worklet';
  return y === 0 ? 0 : interpolate(y, [startY, endY], [0, 1], Extrapolation.CLAMP);
}

/** The same place for every header, wherever its fade begins. */
export function headerTakesTouches(y: number) {
  'worklet';
  return y >= 44;
}

/** The picture follows at half the speed until it has left the screen, and stays at the top when pulled. */
export function pictureShift(y: number, height: number, hasParallax: boolean) {
  'worklet';
  const shifts = [-height, 0, hasParallax ? height / 2 : 0];
  return interpolate(y, [-height, 0, height], shifts, Extrapolation.CLAMP);
}

/** Pulled down, the picture stretches over the gap, up to twice its height. */
export function pictureHeight(y: number, height: number) {
  'worklet';
  return interpolate(y, [-height, 0], [2 * height, height], Extrapolation.CLAMP);
}

/** `threshold` is the offset at which the original passes under the toolbar. */
export function stickyOpacity(y: number, threshold: number) {
  'worklet';
  return interpolate(y, [threshold - 2, threshold], [0, 1], Extrapolation.CLAMP);
}
