import { Column, Label } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { GENERAL_TOPIC_ID } from '@/lib/config';
import type { QuizRecord } from '@contract/content';

import { UserCharts } from '../UserCharts';

/** Each partner's overall result in the quiz. */
export function OverallResults({ quiz }: { quiz: QuizRecord }) {
  const { heading, title, isD0, contentTopic, partnerHappiness, partnerSatisfaction } = quiz;
  const { isTwained } = useCurrentPairing();
  const isAlone = !isTwained || partnerHappiness === undefined;
  const isCheckUp = isD0 || contentTopic?.id === GENERAL_TOPIC_ID;
  const overall = isAlone
    ? 'weekly-quiz.results_overall_subtitle_untwained'
    : 'weekly-quiz.results_overall_subtitle';
  return (
    <Column inline="ph:20 pt:30">
      <Label title2 accessibilityRole="header" tr="weekly-quiz.results_overall_title" />
      <Label
        body
        tr={isCheckUp ? 'weekly-quiz.results_checkup_subtitle' : overall}
        trOptions={{ quiz_name: isD0 ? heading || title : contentTopic?.name }}
        inline="mt:10"
      />
      <UserCharts
        userHappiness={quiz.userHappiness || 0}
        userSatisfaction={quiz.userSatisfaction || 3}
        partnerHappiness={partnerHappiness}
        partnerSatisfaction={partnerSatisfaction}
      />
      <Label title2 accessibilityRole="header" tr="weekly-quiz.results_answers_title" />
      <Label
        body
        tr={
          isAlone
            ? 'weekly-quiz.results_answers_single_subtitle'
            : 'weekly-quiz.results_answers_subtitle'
        }
        inline="mt:10 mb:20"
      />
    </Column>
  );
}
