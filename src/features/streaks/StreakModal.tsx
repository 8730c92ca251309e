import { Button, Card, Column, Label, Modal } from '@/components';
import { useStreak } from '@/content/streaks';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { useCelebration } from '@/navigation/postActivity';

import { StreakFire } from './StreakFire';
import { StreakLabel } from './StreakMarks';

function StreakText({ streak }: { streak: number }) {
  const t = useTranslation();
  // The number is a separate text with its own style, so split the sentence around it.
  const [before = '', after = ''] = t('daily-goal.streak_body', { days: 0 }).split('0');
  return (
    <Label body center colorLight inline="mt:8 mb:24">
      {[before, <StreakLabel key="days" bodyBold streak={streak} />, after]}
    </Label>
  );
}

/** Celebrates the day's first activity. */
export function StreakModal({ onDismiss }: { onDismiss: () => void }) {
  const t = useTranslation();
  const { currentStreak } = useStreak();
  const { isTwained, name } = useCurrentPairing();
  const { modal, close } = useCelebration(onDismiss);
  const title = isTwained
    ? t('daily-goal.streak_title', { name })
    : t('daily-goal.streak_title_no_name');

  return (
    <Modal
      {...modal}
      animationIn="slideInRight"
      animationInTiming={400}
      animationOut="bounceOutDown"
      accessibilityLabel={title}
    >
      <Card inline="p:20">
        <Column inline="ai:center">
          <StreakFire count={currentStreak} />
          <Label title1 center inline="mt:16">
            {title}
          </Label>
          <StreakText streak={currentStreak} />
          <Button
            dark
            tr="daily-goal.modal_cta_half_fallback"
            inline="as:stretch"
            onPress={close}
          />
        </Column>
      </Card>
    </Modal>
  );
}
