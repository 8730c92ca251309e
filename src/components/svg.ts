/** The elements of drawings. Only those that are animated come from the library itself. */
export { Circle, Defs, G, Mask, Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
export type { PathProps, SvgProps } from 'react-native-svg';
