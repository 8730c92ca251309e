import { Button, Column, Filler, Label } from '@/components';
import { isPartnerAnswerOpen } from '@/content/rules';
import { useCurrentPairing } from '@/core/profile';
import { useFeatures } from '@/core/toggles';
import { NudgeMyPartner } from '@/features/nudges';
import { NextStep, NotificationsButton } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { PackQuestionRecord } from '@contract/content';

interface Props {
  question: PackQuestionRecord;
  packId: string;
  /** Opens the next question; undefined for the last one. */
  onNext?: () => void;
}

const NextButton = ({ onNext, inline }: Pick<Props, 'onNext'> & { inline: string }) =>
  onNext ? (
    <Button tr="packs.to_question" onPress={onNext} inline={['as:stretch', inline]} />
  ) : (
    <Filler height={20} />
  );

const Notifications = () => (
  <NotificationsButton tr="daily-question.notify_new_questions_cta" source="daily_question" />
);

function BothPartnersBanner({ question, packId, onNext }: Props) {
  const { partnerName } = useCurrentPairing();
  const { hasSharing } = useFeatures();
  const { goToPackQuestionChat } = useScreenNavigation();
  if (!hasSharing) return null;
  return (
    <NextStep icon="doneIcon" tr="daily-question.celebration_twained_both-partners">
      <Button
        highlight
        tr="packs.discuss_cta"
        trOptions={{ name: partnerName }}
        onPress={() => goToPackQuestionChat(packId, { id: question.id }, 'pack')}
        inline="as:stretch mt:20"
      />
      <NextButton onNext={onNext} inline="mv:10" />
      <Notifications />
    </NextStep>
  );
}

const NextQuestionBanner = ({ question, onNext }: Omit<Props, 'packId'>) => (
  <NextStep icon="doneIcon" tr={onNext ? 'packs.next_question' : 'packs.next_complete'}>
    <NextButton onNext={onNext} inline="mt:20 mb:10" />
    {question.hasPartnerAnswer ? null : (
      <NudgeMyPartner conversationType="pack_question" conversationId={question.id} />
    )}
    <Notifications />
  </NextStep>
);

/** What the user can do after answering a question of a pack. */
export const PackQuestionBanner = (props: Props) => (
  <Column inline="mh:20 mt:20">
    <Label title2 accessibilityRole="header" tr="packs.next_steps" inline="mb:20" />
    {isPartnerAnswerOpen(props.question) ? (
      <BothPartnersBanner {...props} />
    ) : (
      <NextQuestionBanner {...props} />
    )}
  </Column>
);
