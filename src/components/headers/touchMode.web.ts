import type { ViewStyle } from 'react-native';

/**
 * Browsers have no such mode to switch to: the layer never takes a touch, what stands in it does
 * unless hidden, and then the keyboard can't reach it either.
 */
export function touchMode(on: boolean) {
  'worklet';
  return { pointerEvents: 'none', visibility: on ? 'visible' : 'hidden' } as ViewStyle;
}
