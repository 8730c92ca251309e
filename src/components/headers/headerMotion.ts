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

/** Pulled down, the frame around the picture stays at the top of the screen. */
export function frameShift(y: number, height: number) {
  'worklet';
  return Math.min(Math.max(y, -height), 0);
}

/** Inside its frame, the picture follows at half the speed until it has left the screen. */
export function pictureShift(y: number, height: number) {
  'worklet';
  return Math.min(Math.max(y, 0), height) / 2;
}

/** Pulled down, both stretch over the gap, up to twice their height. */
export function pictureHeight(y: number, height: number) {
  'worklet';
  return interpolate(y, [-height, 0], [2 * height, height], Extrapolation.CLAMP);
}

/** `threshold` is the offset at which the original passes under the toolbar. */
export function stickyOpacity(y: number, threshold: number) {
  'worklet';
  return interpolate(y, [threshold - 2, threshold], [0, 1], Extrapolation.CLAMP);
}
