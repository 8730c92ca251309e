import { Column, ImageIcon, Label, Pressable, Row } from '@/components';
import { useStreak, useStreakSync } from '@/content/streaks';
import { useTranslation } from '@/core/texts';
import { Colors, useSafeDimensions } from '@/core/theme';
import { ModalBase } from '@/features/meter';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';

import { StreakIcon, StreakLabel } from './StreakMarks';

interface Props extends ModalOptionProps {
  /** Opens the calendar. */
  onPress: () => void;
}

/** Shows the user's streak and whether today's activity is done. */
function TodayStreakModal({ onPress }: Props) {
  const { currentStreak, streakCompletedToday } = useStreak();
  const { hide } = useModalManager();
  return (
    <ModalBase title="daily-goal.modal_streak_title" onClose={hide}>
      <Row inline="p:20">
        <Column inline="w:100 h:100 br:50 bg:@primaryColorLight @center">
          <StreakIcon size={84} inactive={!streakCompletedToday} />
        </Column>
        <Column inline="f:1 ml:20">
          <StreakLabel streak={currentStreak} tr="misc.streak_day" />
          <Label
            caption1
            inline="mt:8"
            tr={
              streakCompletedToday
                ? 'daily-goal.modal_streak_completed'
                : 'daily-goal.modal_streak_not_completed'
            }
          />
        </Column>
      </Row>
      <Pressable onPress={onPress}>
        <Row inline="jc:flex-end ph:20 pv:14 bg:@primaryColorLight">
          <Label callout color={Colors.primaryColor} tr="daily-goal.see_stats" />
          <ImageIcon icon="caretIcon" size={20} rotate={180} color={Colors.primaryColor} />
        </Row>
      </Pressable>
    </ModalBase>
  );
}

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

/** For the header of the Today tab, and for the toolbar that replaces it. */
export const TodayStreakIcon = { Big, Small };
