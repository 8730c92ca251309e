import { Colors } from '@/core/theme';
import { kindora, kindoraLine, title, twained } from '@assets/wordmarks.json';

import { logoHalves } from './logoHalves';
import { G, Path, Svg, type SvgProps } from './svg';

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
