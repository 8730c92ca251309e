import { useMemo } from 'react';

import { findStreakFollowUp } from '@/content/streaks';
import { lazyPart } from '@/core/lazyParts';
import { ActionType } from '@/core/store';
import { useAlert } from '@/navigation/alerts';
import type { FindFollowUp, FollowUps } from '@/navigation/postActivity';
import type { ChallengeRecord } from '@contract/challenges';

/** Challenge first, then the streak: what is equally important is shown in this order. */
const finders: readonly FindFollowUp[] = [findStreakFollowUp];

const modals: FollowUps['modals'] = {
  [ActionType.ShowStreakModal]: lazyPart(() =>
    import('@/features/streaks').then(feature => feature.StreakModal),
  ),
};

/** What the features have to say about a completed activity. */
export function useFollowUps(): FollowUps {
  const { challengeProgress } = useAlert();
  return useMemo(
    () => ({
      finders,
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
    [challengeProgress],
  );
}
