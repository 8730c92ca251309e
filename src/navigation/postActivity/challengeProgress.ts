import { ActionType, type AppDispatch } from '@/core/store';
import type { ChallengeRecord } from '@contract/challenges';

import { enqueueAction } from './useModalManagerAction';

export enum ChallengeProgressStatus {
  NotIncremented = 0,
  Incremented = 1,
  Completed = 2,
  ExtraPoints = 3,
}

const progressStatus = (previous: ChallengeRecord, challenge: ChallengeRecord) => {
  const { currentNumberOfConversations: count, targetNumberOfConversations: target } = challenge;
  if (count <= previous.currentNumberOfConversations) return ChallengeProgressStatus.NotIncremented;
  if (count < target) return ChallengeProgressStatus.Incremented;
  return count === target ? ChallengeProgressStatus.Completed : ChallengeProgressStatus.ExtraPoints;
};

interface Update {
  prevChallenge: ChallengeRecord;
  challenge: ChallengeRecord;
}

/**
 * Adds the modals for progress in a challenge. After the challenge is completed
 * there is one more, with the reward.
 */
export const processUpdatedChallenge =
  ({ prevChallenge, challenge }: Update) =>
  (dispatch: AppDispatch) => {
    const status = progressStatus(prevChallenge, challenge);
    if (status === ChallengeProgressStatus.Incremented) {
      dispatch(
        enqueueAction({ type: ActionType.ShowChallengeProgressAlert, extraProps: { challenge } }),
      );
    }
    if (status === ChallengeProgressStatus.Completed) {
      dispatch(
        enqueueAction({
          type: ActionType.ShowChallengeCompleteModal,
          onDismiss: () =>
            void dispatch(enqueueAction({ type: ActionType.ShowChallengeRewardModal })),
        }),
      );
    }
  };
