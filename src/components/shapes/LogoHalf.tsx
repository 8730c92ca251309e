import Svg, { Path, type SvgProps } from 'react-native-svg';

import { type InlineStyle, parseInline } from '@/core/theme';

import { logoHalves } from './logoHalves';

/** The larger right part of the mark; as a background it reads as half a heart or a hill. */
export const RightShape = (props: LogoHalfProps) => <LogoHalf side="right" {...props} />;

/** The smaller left part of the mark. */
export const LeftShape = (props: LogoHalfProps) => <LogoHalf side="left" {...props} />;

interface LogoHalfProps extends SvgProps {
  inline?: InlineStyle;
}

/** One half of the mark. Of width and height, the missing one follows the drawing's proportion. */
export function LogoHalf({
  side,
  width,
  height,
  fill,
  color,
  inline,
  style,
  ...rest
}: LogoHalfProps & { side: keyof typeof logoHalves }) {
  const half = logoHalves[side];
  const ratio = half.width / half.height;
  const drawnHeight = height ?? (width === undefined ? half.height : Number(width) / ratio);
  return (
    <Svg
      aria-hidden
      {...rest}
      width={width ?? Number(drawnHeight) * ratio}
      height={drawnHeight}
      viewBox={`0 0 ${half.width} ${half.height}`}
      // Browsers would squeeze it beside a long text.
      style={[{ flexShrink: 0 }, parseInline(inline), style]}
    >
      <Path d={half.d} fill={fill ?? color} />
    </Svg>
  );
}
