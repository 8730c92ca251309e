import type { SvgProps } from 'react-native-svg';

import { BackgroundShape, quarterRing } from './BackgroundShape';

export const SvgBgHalf2 = (props: SvgProps) => (
  <BackgroundShape box={[70, 70]} d={quarterRing} fill="#FFF" {...props} />
);
