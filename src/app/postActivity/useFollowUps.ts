import { useMemo } from 'react';

import { ActionType } from '@/core/store';
import { useAlert } from '@/navigation/alerts';
import type { FindFollowUp, FollowUps } from '@/navigation/postActivity';
import type { ChallengeRecord } from '@contract/challenges';

/** Challenge first, then the streak: what is equally important is shown in this order. */
const finders: readonly FindFollowUp[] = [];

const modals: FollowUps['modals'] = {};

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
