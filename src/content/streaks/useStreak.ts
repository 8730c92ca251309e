import { useCallback } from 'react';

import { StreaksApi } from '@/core/api';
import { useApi, useApiMutate } from '@/core/cache';
import { formatDate, nowDate } from '@/core/dates';
import { useToday } from '@/core/hooks';
import {
  StreakLocalActions,
  useAppDispatch,
  useAppSelector,
  type StreakLocalState,
} from '@/core/store';

import { dayOfStamp } from './streakRules';

/** The streak as the app knows it. */
export function useStreak() {
  const { currentStreak, streakCompleted, streakModalLastShown } = useAppSelector(
    ({ streaks }) => streaks,
  );
  // Draws again on a new day; an activity right after midnight counts for the new one at once.
  useToday();
  const today = formatDate(nowDate());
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

/** Keeps the streak in step with the service for as long as it is shown. */
export function useStreakSync() {
  const updateStreak = useUpdateStreak();
  useApi(OPEN_STREAK, async () => {
    const { data } = await StreaksApi.getOpenStreak();
    if (!data?.streakResult.success) return;
    const { days = 0, lastGoalUserTimestamp = 0 } = data.streakResult.streak ?? {};
    updateStreak({ currentStreak: days, streakCompleted: lastGoalUserTimestamp });
  });
}

/** Asks the service again, for the components that show the streak. */
export function useRefreshStreak() {
  const mutate = useApiMutate();
  return useCallback(() => mutate(OPEN_STREAK), [mutate]);
}
