import { useCallback, useMemo, type ReactNode } from 'react';

import { useFindChallengeProgress } from '@/content/challenges';
import { useMeterUpdates } from '@/content/meter';
import { findStreakFollowUp } from '@/content/streaks';
import { lazyPart } from '@/core/lazyParts';
import { useGetSettings, useSettings } from '@/core/settings';
import { ActionType } from '@/core/store';
import { useAlert } from '@/navigation/alerts';
import { PostActivityProvider, type FollowUps, type StartBanner } from '@/navigation/postActivity';
import type { ChallengeRecord } from '@contract/challenges';

const modals: FollowUps['modals'] = {
  [ActionType.ShowPackCompletedModal]: lazyPart(() =>
    import('@/features/packs').then(feature => feature.PackCompletedModal),
  ),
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

/** Explains the first rise of the meter. The walk-through is marked as seen only if it was shown. */
function useMeterBanner() {
  const { showMeterUpdate, showFirstInteractionOnboarding } = useMeterUpdates();
  const { saveSettings } = useSettings();
  const getSettings = useGetSettings();
  return useCallback<StartBanner>(
    (extraProps, onEnd) => {
      const { score } = extraProps as { score: number };
      if (getSettings().isConnectionMeterOnboardingCompleted) return showMeterUpdate(score, onEnd);
      showFirstInteractionOnboarding(score, wasShown => {
        onEnd();
        if (wasShown) void saveSettings({ isConnectionMeterOnboardingCompleted: true });
      });
    },
    [showMeterUpdate, showFirstInteractionOnboarding, saveSettings, getSettings],
  );
}

/** What the features show after a completed activity. */
function useFollowUps(): FollowUps {
  const { challengeProgress } = useAlert();
  const findChallengeProgress = useFindChallengeProgress();
  const startMeterBanner = useMeterBanner();
  return useMemo(
    () => ({
      // Follow-ups of equal priority are shown in this order.
      finders: [findChallengeProgress, findStreakFollowUp],
      modals,
      banners: {
        [ActionType.ShowConnectionMeterProgress]: startMeterBanner,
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
    [challengeProgress, findChallengeProgress, startMeterBanner],
  );
}

export const PostActivity = ({ children }: { children: ReactNode }) => (
  <PostActivityProvider {...useFollowUps()}>{children}</PostActivityProvider>
);
