import { Button, Column, Filler, Label } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { NudgeMyPartner } from '@/features/nudges';
import { Celebration, NextStep, NotificationsButton } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { ExerciseStatus } from '@contract/content';

function BothPartnerBanner({ id }: { id: string }) {
  const { partnerName } = useCurrentPairing();
  const { goToExerciseChat } = useScreenNavigation();
  return (
    <NextStep icon="doneIcon" tr="tips.celebration_twained_both-partners">
      <Button
        highlight
        tr="tips.discuss_cta"
        trOptions={{ name: partnerName }}
        onPress={() => goToExerciseChat(id, 'exercise')}
        inline="as:stretch mt:20 mb:10"
      />
      <NotificationsButton tr="tips.notify_new_conversations_cta" source="tips" />
    </NextStep>
  );
}

const NudgeBanner = ({ id }: { id: string }) => (
  <NextStep icon="watchIcon" tr="tips.celebration_twained_one-partner">
    <Filler height={20} />
    <NudgeMyPartner conversationType="tip" conversationId={id} />
    <NotificationsButton tr="tips.notify_me_cta" source="tips" />
  </NextStep>
);

function UntwainedBanner() {
  const { goToPairing } = useScreenNavigation();
  return (
    <NextStep icon="partnerPairingIcon" tr="tips.celebration_untwained">
      <Filler height={20} />
      <Button
        highlight
        tr="tips.pair_cta"
        onPress={() => goToPairing('chat')}
        inline="as:stretch mb:10"
      />
      <NotificationsButton tr="tips.notify_new_conversations_cta" source="tips" />
    </NextStep>
  );
}

/** What the user can do after answering an exercise. */
export function CelebrationBanner({ id, status }: { id: string; status?: ExerciseStatus }) {
  const { isTwained } = useCurrentPairing();
  if (!status?.user.answer) return null;
  const hasBoth = Boolean(status.partner?.answer);
  return (
    <Column inline="mh:20 mt:40">
      {hasBoth ? <Celebration /> : null}
      <Label title2 accessibilityRole="header" tr="tips.next_steps" inline="mb:20" />
      {!isTwained ? (
        <UntwainedBanner />
      ) : hasBoth ? (
        <BothPartnerBanner id={id} />
      ) : (
        <NudgeBanner id={id} />
      )}
    </Column>
  );
}
