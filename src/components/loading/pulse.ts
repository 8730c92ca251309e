import { interpolate } from 'react-native-reanimated';

const STOPS = [0, 0.67, 1];

/** Both circles grow together; then the inner one shrinks back while the outer one swells and fades. */
export function innerPulse(progress: number) {
  'worklet';
  return { scale: interpolate(progress, STOPS, [0.4, 0.6, 0.4]), opacity: 1 };
}

export function outerPulse(progress: number) {
  'worklet';
  return {
    scale: interpolate(progress, STOPS, [0.4, 0.6, 1]),
    opacity: interpolate(progress, STOPS, [0.5, 0.5, 0]),
  };
}
