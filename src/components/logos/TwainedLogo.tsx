import Svg, { G, Path } from 'react-native-svg';

import { twained } from '@assets/wordmarks.json';

/** The product's name, always in its own violet. */
export const TwainedLogo = ({ height = 41 }: { height?: number }) => (
  <Svg width={height * 2.805} height={height} viewBox="0 0 115 41" aria-label="Twained" role="img">
    <G fill="#857FF0" fillRule="nonzero">
      <Path d={twained} />
    </G>
  </Svg>
);
