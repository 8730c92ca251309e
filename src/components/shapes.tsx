import { Path, Svg, type SvgProps } from './svg';

interface BackgroundShapeProps extends SvgProps {
  /** Width and height of the drawing, and by default its size on the screen. */
  box: [width: number, height: number];
  d: string;
}

const BackgroundShape = ({ box: [width, height], d, ...rest }: BackgroundShapeProps) => (
  <Svg aria-hidden width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...rest}>
    <Path d={d} fillRule="nonzero" />
  </Svg>
);

/** A quarter of a ring around the bottom left corner. */
const quarterRing = 'M0 0A70 70 0 0 1 70 70H46A46 46 0 0 0 0 24Z';

export const SvgBgHalf6 = (props: SvgProps) => (
  <BackgroundShape box={[70, 70]} d={quarterRing} {...props} />
);

const halfHeartBand =
  'M0 69C0 28.4 28.2 0 68.5 0C110.8 0 141 32.5 141 79.2C141 134 90.6 176.6 26.2 201.4C12.1 206.7 0 197.9 0 184.7Z' +
  'M24 69V170C24 175 27 176.5 31 174.5C84 148 117 119 117 79.2C117 46 97 24 68.5 24C41 24 24 42 24 69Z';

export const SvgBgHalf5 = (props: SvgProps) => (
  <BackgroundShape box={[141, 203]} d={halfHeartBand} fill="#FFF" {...props} />
);

export const SvgBgHalf2 = (props: SvgProps) => (
  <BackgroundShape box={[70, 70]} d={quarterRing} fill="#FFF" {...props} />
);
