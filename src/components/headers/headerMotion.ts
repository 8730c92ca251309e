import { Platform, type ViewStyle } from 'react-native';
import { Extrapolation, interpolate } from 'react-native-reanimated';

const inBrowser = Platform.OS === 'web';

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

/**
 * For a layer over the page: its own empty areas never take a touch, its controls only when `on`. Browsers have no
 * such mode to switch to. There the layer never takes a touch, what stands in it does unless hidden, and then the
 * keyboard can't reach it either.
 */
export function touchMode(on: boolean): ViewStyle {
  'worklet';
  if (inBrowser)
    return { pointerEvents: 'none', visibility: on ? 'visible' : 'hidden' } as ViewStyle;
  return { pointerEvents: on ? 'box-none' : 'none' };
}
