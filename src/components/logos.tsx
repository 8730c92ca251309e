import { memo } from 'react';
import Svg, { Path, type SvgProps, G } from 'react-native-svg';

import { type InlineStyle, parseInline, Colors } from '@/core/theme';
import { kindora, kindoraLine, title, twained } from '@assets/wordmarks.json';

import { Row, type RowProps } from './layout/boxes';
import { logoHalves } from './logoHalves';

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
      <Path d={half.d} fill={fill ?? color} />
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

/** The product's name, always in its own violet. */
export const TwainedLogo = ({ height = 41 }: { height?: number }) => (
  <Svg width={height * 2.805} height={height} viewBox="0 0 115 41" aria-label="Twained" role="img">
    <G fill="#857FF0" fillRule="nonzero">
      <Path d={twained} />
    </G>
  </Svg>
);

interface TextLogoProps extends SvgProps {
  height?: number;
  /** Colour of the lettering and of the logo's left half. */
  color1?: string;
  /** Colour of the logo's right half. */
  color2?: string;
}

/** The logo with the product's name beside it. */
export const TextLogo = ({
  height = 40,
  color1 = Colors.light,
  color2 = Colors.secondaryColor,
  ...rest
}: TextLogoProps) => (
  <Svg
    width={height * 5.38}
    height={height}
    viewBox="0 0 215 40"
    aria-label="Twained"
    role="img"
    {...rest}
  >
    <G fill="none" fillRule="evenodd">
      <Path d="M0 0H215V40H0Z" />
      <Path d={title} fill={color1} fillRule="nonzero" />
      <Path d={logoHalves.right.d} fill={color2} transform="translate(20 2) scale(0.36)" />
      <Path d={logoHalves.left.d} fill={color1} transform="translate(2 14.8) scale(0.19)" />
    </G>
  </Svg>
);

/** The name of the counselling organisation, always in its own colours. */
export const KindoraLogo = () => (
  <Svg width={115} height={41} viewBox="0 0 115 41" aria-label="Kindora" role="img">
    <G fill="none" fillRule="evenodd">
      <Path d={kindoraLine} fill="#0093C4" />
      <Path d={kindora} fill="#1D566D" fillRule="nonzero" />
    </G>
  </Svg>
);
