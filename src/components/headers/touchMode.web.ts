import type { ViewStyle } from 'react-native';

/** Browsers have no such mode to switch between; hidden controls can't be reached by keyboard either. */
export function touchMode(on: boolean) {
  'worklet';
  return { visibility: on ? 'visible' : 'hidden' } as ViewStyle;
}
