import { Extrapolation, interpolate } from 'react-native-reanimated';

// `y` is how far the content has moved up: 0 at its top, negative while it is pulled below it.

export function headerOpacity(y: number, startY: number, endY: number) {
  'worklet';
  return y === 0 ? 0 : interpolate(y, [startY, endY], [0, 1], Extrapolation.CLAMP);
}

/** While it can't be seen, touches are meant for what lies below it. */
export function headerTakesTouches(y: number, startY: number) {
  'worklet';
  return y > 0 && y >= startY;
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
