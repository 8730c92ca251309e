import { kindora, kindoraLine, twained } from '@assets/wordmarks.json';

import { G, Path, Svg } from './svg';

/** The product's name, always in its own violet. */
export const TwainedLogo = ({ height = 41 }: { height?: number }) => (
  <Svg width={height * 2.805} height={height} viewBox="0 0 115 41" aria-label="Twained" role="img">
    <G fill="#857FF0" fillRule="nonzero">
      <Path d={twained} />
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
