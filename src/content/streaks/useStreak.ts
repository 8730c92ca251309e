import { useCallback } from 'react';

import { StreaksApi } from '@/core/api';
import { useApi, useApiMutate, useRefetchOnReturn } from '@/core/cache';
import { useCurrentDay } from '@/core/hooks';
import {
  StreakLocalActions,
  useAppDispatch,
  useAppSelector,
  type StreakLocalState,
} from '@/core/store';

import { dayOfStamp } from './streakRules';

/** The stored streak, and whether it was completed and celebrated today. */
export function useStreak() {
  const { currentStreak, streakCompleted, streakModalLastShown } = useAppSelector(
    ({ streaks }) => streaks,
  );
  const today = useCurrentDay();
  return {
    currentStreak,
    streakCompletedToday: dayOfStamp(streakCompleted) === today,
    streakShownToday: dayOfStamp(streakModalLastShown) === today,
  };
}

export function useUpdateStreak() {
  const dispatch = useAppDispatch();
  return useCallback(
    (payload: Partial<StreakLocalState>) =>
      void dispatch({ type: StreakLocalActions.UPDATE_STREAK, payload }),
    [dispatch],
  );
}

const OPEN_STREAK = 'streaks/open';

/** Keeps the streak in sync with the service while the component is mounted. */
export function useStreakSync() {
  const updateStreak = useUpdateStreak();
  const { refresh } = useApi(OPEN_STREAK, async () => {
    const { data } = await StreaksApi.getOpenStreak();
    if (!data?.streakResult.success) return;
    const { days = 0, lastGoalUserTimestamp = 0 } = data.streakResult.streak ?? {};
    updateStreak({ currentStreak: days, streakCompleted: lastGoalUserTimestamp });
  });
  useRefetchOnReturn(refresh);
}

/** Refetches the streak for all components that show it. */
export function useRefreshStreak() {
  const mutate = useApiMutate();
  return useCallback(() => mutate(OPEN_STREAK), [mutate]);
}
