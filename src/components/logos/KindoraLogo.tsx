import Svg, { G, Path } from 'react-native-svg';

import { kindora, kindoraLine } from '@assets/wordmarks.json';

/** The name of the counselling organisation, always in its own colours. */
export const KindoraLogo = () => (
  <Svg width={115} height={41} viewBox="0 0 115 41" aria-label="Kindora" role="img">
    <G fill="none" fillRule="evenodd">
      <Path d={kindoraLine} fill="#0093C4" />
      <Path d={kindora} fill="#1D566D" fillRule="nonzero" />
    </G>
  </Svg>
);
