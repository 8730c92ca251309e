import { useMemo } from 'react';

import { useFindChallengeProgress } from '@/content/challenges';
import { findStreakFollowUp } from '@/content/streaks';
import { lazyPart } from '@/core/lazyParts';
import { ActionType } from '@/core/store';
import { useAlert } from '@/navigation/alerts';
import type { FollowUps } from '@/navigation/postActivity';
import type { ChallengeRecord } from '@contract/challenges';

const modals: FollowUps['modals'] = {
  [ActionType.ShowStreakModal]: lazyPart(() =>
    import('@/features/streaks').then(feature => feature.StreakModal),
  ),
  [ActionType.ShowChallengeCompleteModal]: lazyPart(() =>
    import('@/features/challenges').then(feature => feature.ChallengeCompleteModal),
  ),
  [ActionType.ShowChallengeRewardModal]: lazyPart(() =>
    import('@/features/challenges').then(feature => feature.CollectRewardModal),
  ),
};

/** What the features have to say about a completed activity. */
export function useFollowUps(): FollowUps {
  const { challengeProgress } = useAlert();
  const findChallengeProgress = useFindChallengeProgress();
  return useMemo(
    () => ({
      // What is equally important is shown in this order.
      finders: [findChallengeProgress, findStreakFollowUp],
      modals,
      banners: {
        [ActionType.ShowChallengeProgressAlert](extraProps, onEnd) {
          const { challenge } = (extraProps ?? {}) as { challenge?: ChallengeRecord };
          if (!challenge) return onEnd();
          challengeProgress({
            title: challenge.title,
            current: challenge.currentNumberOfConversations,
            target: challenge.targetNumberOfConversations,
            onHide: onEnd,
          });
        },
      },
    }),
    [challengeProgress, findChallengeProgress],
  );
}
