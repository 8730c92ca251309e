import { Column, ImageIcon, Label, Pressable, Row } from '@/components';
import { useStreak } from '@/content/streaks';
import { Colors } from '@/core/theme';
import { ModalBase } from '@/features/meter';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';

import { StreakIcon } from './StreakIcon';
import { StreakLabel } from './StreakLabel';

interface Props extends ModalOptionProps {
  /** Opens the calendar. */
  onPress: () => void;
}

/** Where the user's streak stands today. */
export function TodayStreakModal({ onPress }: Props) {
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
