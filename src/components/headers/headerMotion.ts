import { Platform, type ViewStyle } from 'react-native';

const inBrowser = Platform.OS === 'web';

// `y` is how far the content has moved up: 0 at its top, negative while it is pulled below it.

/** How much of the way from one offset to another has been scrolled, from 0 to 1. */
export function shareScrolled(y: number, startY: number, endY: number) {
  'worklet';
  return Math.min(Math.max((y - startY) / (endY - startY), 0), 1);
}

export function headerOpacity(y: number, startY: number, endY: number) {
  'worklet';
  return y === 0 ? 0 : shareScrolled(y, startY, endY);
}

/** While the header is invisible, touches go to the content below it. */
export function headerTakesTouches(y: number, startY: number) {
  'worklet';
  return y > 0 && y >= startY;
}

/** While the content is pulled down, the frame around the picture stays at the top of the screen. */
export function frameShift(y: number, height: number) {
  'worklet';
  return Math.min(Math.max(y, -height), 0);
}

/** Parallax: inside its frame the picture scrolls at half the speed, until it has left the screen. */
export function pictureShift(y: number, height: number) {
  'worklet';
  return Math.min(Math.max(y, 0), height) / 2;
}

/** While the content is pulled down, frame and picture stretch to fill the gap, up to twice their height. */
export function pictureHeight(y: number, height: number) {
  'worklet';
  return height + Math.min(Math.max(-y, 0), height);
}

/** `threshold` is the offset at which the original passes under the toolbar. */
export function stickyOpacity(y: number, threshold: number) {
  'worklet';
  return shareScrolled(y, threshold - 2, threshold);
}

/**
 * For a layer over the page. Its empty areas always let touches through; its controls take them only when
 * `on`. In browsers this mode can't be switched on an element. So there the layer itself never takes touches,
 * while its contents do unless they are hidden, which also keeps the keyboard out.
 */
export function touchMode(on: boolean): ViewStyle {
  'worklet';
  if (inBrowser)
    return { pointerEvents: 'none', visibility: on ? 'visible' : 'hidden' } as ViewStyle;
  return { pointerEvents: on ? 'box-none' : 'none' };
}
