// @ts-expect-error -- Only browsers have this function, and it has no types.
import { unstable_createElement as createElement } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/** Takes styles as a `View` does. */
export const Svg = (props: SvgProps) => createElement('svg', props);

// Browsers know all elements inside a drawing, so React needs only their names.
export const Circle = 'circle';
export const Defs = 'defs';
export const G = 'g';
export const Mask = 'mask';
export const Path = 'path';
export const RadialGradient = 'radialGradient';
export const Rect = 'rect';
export const Stop = 'stop';
