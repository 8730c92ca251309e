import { Label, Pressable, Row } from '@/components';
import { useStreak, useStreakSync } from '@/content/streaks';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions } from '@/core/theme';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';

import { StreakIcon } from './StreakIcon';
import { TodayStreakModal } from './TodayStreakModal';

function TodayStreakIconBase({ small = false }: { small?: boolean }) {
  const t = useTranslation();
  const { currentStreak, streakCompletedToday } = useStreak();
  const { show, hide } = useModalManager();
  const { goToUsTab } = useScreenNavigation();
  const { top } = useSafeDimensions();

  const openCalendar = () => {
    hide();
    goToUsTab('activity');
  };
  const days = t('misc.streak_day', { count: currentStreak });
  return (
    <Pressable
      testID="today_streak_cta"
      accessibilityLabel={`${t('daily-goal.modal_streak_title')}, ${days}`}
      onPress={() =>
        show(
          <TodayStreakModal onPress={openCalendar} modalInline={`jc:flex-start mt:${top + 20}`} />,
        )
      }
    >
      <Row
        inline={['@center br:20 bg:@primaryColorLight', small ? 'w:32 h:32' : 'h:40 mnw:50 ph:8']}
      >
        <StreakIcon inactive={!streakCompletedToday} size={small ? 22 : 26} />
        {small ? null : (
          <Label caption1Bold inline="ml:2">
            {currentStreak}
          </Label>
        )}
      </Row>
    </Pressable>
  );
}

function Big() {
  useStreakSync();
  return <TodayStreakIconBase />;
}

const Small = () => <TodayStreakIconBase small />;

/** For the header of the Today tab, and for the bar that takes its place. */
export const TodayStreakIcon = { Big, Small };
