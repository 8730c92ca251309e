import type { SvgProps } from 'react-native-svg';

import { BackgroundShape } from './BackgroundShape';

const halfHeartBand =
  'M0 69C0 28.4 28.2 0 68.5 0C110.8 0 141 32.5 141 79.2C141 134 90.6 176.6 26.2 201.4C12.1 206.7 0 197.9 0 184.7Z' +
  'M24 69V170C24 175 27 176.5 31 174.5C84 148 117 119 117 79.2C117 46 97 24 68.5 24C41 24 24 42 24 69Z';

export const SvgBgHalf5 = (props: SvgProps) => (
  <BackgroundShape box={[141, 203]} d={halfHeartBand} fill="#FFF" {...props} />
);
