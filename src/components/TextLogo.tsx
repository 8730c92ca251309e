import { Colors } from '@/core/theme';
import { title } from '@assets/title.json';

import { logoHalves } from './logoHalves';
import { G, Path, Svg, type SvgProps } from './svg';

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
