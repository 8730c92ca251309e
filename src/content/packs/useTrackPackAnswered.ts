import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import type { QuestionPackRecord } from '@contract/content';

import { useGetIsGuidedPack } from '../rules';

/** What analytics are told of a pack. */
export function usePackEvent() {
  const getIsGuided = useGetIsGuidedPack();
  return useCallback(
    (pack: QuestionPackRecord) => {
      const guided = getIsGuided(pack);
      return {
        id: pack.id,
        name: pack.invariantTitle,
        guided,
        ...(guided && { guided_expert: pack.guide?.author.name }),
      };
    },
    [getIsGuided],
  );
}

/** Tells of the first answer and of the last one, with the pack as it is afterwards. */
export function useTrackPackAnswered() {
  const analytics = useAnalytics();
  const describe = usePackEvent();
  return useCallback(
    (pack: QuestionPackRecord) => {
      const { answeredQuestions, totalQuestions } = pack;
      if (answeredQuestions === 1) analytics.track('pack_started', describe(pack));
      else if (answeredQuestions === totalQuestions)
        analytics.track('pack_answered', describe(pack));
    },
    [analytics, describe],
  );
}
