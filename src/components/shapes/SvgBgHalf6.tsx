import type { SvgProps } from 'react-native-svg';

import { BackgroundShape, quarterRing } from './BackgroundShape';

export const SvgBgHalf6 = (props: SvgProps) => (
  <BackgroundShape box={[70, 70]} d={quarterRing} {...props} />
);
