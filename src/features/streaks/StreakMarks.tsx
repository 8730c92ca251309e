import { Label, type LabelProps } from '@/components';
import { SvgIcon } from '@/components/icons/SvgIcon';
import { Path } from '@/components/svg';
import { Colors } from '@/core/theme';
import artwork from '@assets/firstIcons.json';

const BURNING = [Colors.fandango, Colors.passion3];
const COLD = [Colors.textColorLightest, Colors.lightGrey];

interface IconProps {
  inactive?: boolean;
  size?: number;
}

/** A flame icon, which is grey until the user has completed an activity today. */
export const StreakIcon = ({ inactive = false, size = 24 }: IconProps) => (
  <SvgIcon width={size} height={size}>
    {artwork.streakIcon.paths.map(({ d }, index) => (
      <Path key={d} d={d} fill={(inactive ? COLD : BURNING)[index]} />
    ))}
  </SvgIcon>
);

interface StreakLabelProps extends LabelProps {
  streak: number;
}

export function StreakLabel({ streak, tr = 'daily-goal.streak_day', ...label }: StreakLabelProps) {
  return (
    <Label
      title2Bold={!label.bodyBold}
      numberOfLines={1}
      color={Colors.primaryColor}
      {...label}
      tr={tr}
      trOptions={{ count: streak }}
    />
  );
}
