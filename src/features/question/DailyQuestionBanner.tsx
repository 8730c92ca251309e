import { Button, Column, Filler, Label } from '@/components';
import { isPartnerAnswerOpen } from '@/content/rules';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { useFeatures } from '@/core/toggles';
import { NudgeMyPartner } from '@/features/nudges';
import { Celebration, NextStep, NotificationsButton, SharingIcon } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionRecord } from '@contract/content';

const SOURCE = 'question';

/** What the user can do once they have answered. */
export function DailyQuestionBanner({ question }: { question: QuestionRecord }) {
  const { isTwained } = useCurrentPairing();
  const isOpen = isPartnerAnswerOpen(question);
  return (
    <Column inline="mh:20 mt:20">
      {isOpen ? <Celebration /> : null}
      <Label title2 tr="daily-question.next_steps" inline="mt:10 mb:20" />
      {isTwained && isOpen ? <BothPartnersBanner id={question.id} /> : null}
      {isTwained && !isOpen ? <NudgeBanner id={question.id} /> : null}
      {isTwained ? null : (
        <NextStep icon="doneIcon" tr="daily-question.celebration_untwained">
          <Filler height={20} />
          <Notifications tr="daily-question.notify_new_questions_cta" />
        </NextStep>
      )}
    </Column>
  );
}

const Notifications = ({ tr }: { tr: TextKey }) => (
  <NotificationsButton tr={tr} source="daily_question" />
);

function BothPartnersBanner({ id }: { id: string }) {
  const { partnerName } = useCurrentPairing();
  const { hasSharing } = useFeatures();
  const { goToQuestionChat, goToDailyQuestionSharing } = useScreenNavigation();
  if (!hasSharing) return null;
  return (
    <NextStep icon="doneIcon" tr="daily-question.celebration_twained_both-partners">
      <Button
        highlight
        tr="daily-question.discuss_cta"
        trOptions={{ name: partnerName }}
        inline="as:stretch mt:20"
        onPress={() => goToQuestionChat(id, SOURCE)}
      />
      <Button
        whiteDark
        iconComponent={<SharingIcon dark />}
        tr="sharing.share_answers_cta"
        inline="as:stretch mv:10"
        onPress={() => goToDailyQuestionSharing(id)}
      />
      <Notifications tr="daily-question.notify_new_questions_cta" />
    </NextStep>
  );
}

const NudgeBanner = ({ id }: { id: string }) => (
  <NextStep icon="watchIcon" tr="daily-question.celebration_twained_one-partner">
    <Filler height={20} />
    <NudgeMyPartner conversationType="question" conversationId={id} />
    <Notifications tr="daily-question.notify_me_cta" />
  </NextStep>
);
