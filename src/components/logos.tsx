import { memo } from 'react';

import { type InlineStyle, parseInline, Colors } from '@/core/theme';

import { Row, type RowProps } from './layout/boxes';
import { logoHalves } from './logoHalves';
import { Path, Svg, type SvgProps } from './svg';

/** The larger right half of the logo. As a background it looks like half a heart or a hill. */
export const RightShape = (props: LogoHalfProps) => <LogoHalf side="right" {...props} />;

/** The smaller left half of the logo. */
export const LeftShape = (props: LogoHalfProps) => <LogoHalf side="left" {...props} />;

interface LogoHalfProps extends SvgProps {
  inline?: InlineStyle;
}

/** One half of the logo. If only width or height is given, the other one follows from the aspect ratio. */
function LogoHalf({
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
      // Browsers would shrink it beside a long text.
      style={[{ flexShrink: 0 }, parseInline(inline), style]}
    >
      {/* Without a fill, the shape would be black. */}
      <Path d={half.d} fill={fill ?? color ?? 'none'} />
    </Svg>
  );
}

interface LogoProps extends RowProps {
  size?: number;
  color1?: string;
  color2?: string;
}

export const Logo = memo(function Logo({
  size = 34,
  color1 = Colors.light,
  color2 = Colors.secondaryColor,
  style,
  ...rest
}: LogoProps) {
  const width = size * 1.234;
  const leftHeight = size * 0.53;
  const box = {
    width,
    height: size,
    justifyContent: 'space-between',
    alignItems: 'flex-end',
  } as const;
  return (
    <Row {...rest} style={[style, box]}>
      <LeftShape
        color={color1}
        height={leftHeight}
        width={leftHeight * 0.67}
        style={{ marginBottom: width * 0.095 }}
      />
      <RightShape color={color2} height={size} width={size * 0.7} />
    </Row>
  );
});
