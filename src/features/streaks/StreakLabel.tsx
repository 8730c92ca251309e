import { Label, type LabelProps } from '@/components';
import { Colors } from '@/core/theme';

interface Props extends LabelProps {
  streak: number;
}

/** The streak as a number of days. */
export function StreakLabel({ streak, tr = 'daily-goal.streak_day', ...label }: Props) {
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
