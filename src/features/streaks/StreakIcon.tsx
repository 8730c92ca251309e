import { Path } from 'react-native-svg';

import { SvgIcon } from '@/components/icons/SvgIcon';
import { Colors } from '@/core/theme';
import artwork from '@assets/icons.json';

const BURNING = [Colors.fandango, Colors.passion3];
const COLD = [Colors.textColorLightest, Colors.lightGrey];

interface Props {
  inactive?: boolean;
  size?: number;
}

/** A flame with a smaller one at its foot; it burns once the day's goal is met. */
export const StreakIcon = ({ inactive = false, size = 24 }: Props) => (
  <SvgIcon width={size} height={size}>
    {artwork.streakIcon.paths.map(({ d }, index) => (
      <Path key={d} d={d} fill={(inactive ? COLD : BURNING)[index]} />
    ))}
  </SvgIcon>
);
