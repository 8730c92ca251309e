import Svg, { Path } from 'react-native-svg';
import type { SvgProps } from 'react-native-svg';

interface BackgroundShapeProps extends SvgProps {
  /** Sides of the drawing and, unless the caller says otherwise, its size on screen. */
  box: [width: number, height: number];
  d: string;
}

export const BackgroundShape = ({ box: [width, height], d, ...rest }: BackgroundShapeProps) => (
  <Svg aria-hidden width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...rest}>
    <Path d={d} fillRule="nonzero" />
  </Svg>
);

/** A quarter of a ring whose centre is the bottom left corner. */
export const quarterRing = 'M0 0A70 70 0 0 1 70 70H46A46 46 0 0 0 0 24Z';
