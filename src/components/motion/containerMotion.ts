import { Extrapolation, interpolate } from 'react-native-reanimated';

/** Pulled beyond its top the content grows, and it moves up with the list afterwards. */
export function containerMotion(y: number) {
  'worklet';
  return {
    translateY: interpolate(y, [-400, 0, 1000], [-100, 0, -1000], Extrapolation.CLAMP),
    scale: interpolate(y, [-400, 0], [2, 1], Extrapolation.CLAMP),
  };
}
