import { Button, Column, Filler, Label } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { NudgeMyPartner } from '@/features/nudges';
import { NextStep, NotificationsButton } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuizRecord } from '@contract/content';

const Notifications = () => (
  <NotificationsButton
    source="quiz_results"
    tr="weekly-quiz.notify_new_quizzes_cta"
    inline="mt:10"
  />
);

function Step({ quiz: { id, partnerHappiness } }: { quiz: QuizRecord }) {
  const { isTwained, partnerName } = useCurrentPairing();
  const { goToPairing, goToQuizResultsChat } = useScreenNavigation();
  if (!isTwained) {
    return (
      <NextStep icon="partnerPairingIcon" tr="weekly-quiz.results_next-steps_body1">
        <Button
          highlight
          tr="weekly-quiz.results_next-steps_cta1"
          onPress={() => goToPairing('quiz')}
          inline="as:stretch mt:20"
        />
        <Notifications />
      </NextStep>
    );
  }
  if (partnerHappiness === undefined) {
    return (
      <NextStep icon="doneIcon" tr="weekly-quiz.results_next-steps_body2">
        <Filler height={20} />
        <NudgeMyPartner conversationType="quiz" conversationId={id} />
        <Notifications />
      </NextStep>
    );
  }
  return (
    <NextStep icon="doneIcon" tr="weekly-quiz.results_next-steps_body3">
      <Button
        highlight
        tr="weekly-quiz.discuss_cta"
        trOptions={{ name: partnerName }}
        onPress={() => goToQuizResultsChat(id, false, 'quiz')}
        inline="as:stretch mt:20"
      />
      <Notifications />
    </NextStep>
  );
}

/** What to do next: pair, wait for the partner, or discuss the answers. */
export const QuizNextSteps = ({ quiz }: { quiz: QuizRecord }) => (
  <Column inline="mh:20 mt:30">
    <Label
      title2
      accessibilityRole="header"
      tr="weekly-quiz.results_next-steps_title"
      inline="mb:20"
    />
    <Step quiz={quiz} />
  </Column>
);
