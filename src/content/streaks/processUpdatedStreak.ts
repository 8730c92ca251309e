import { analytics } from '@/core/analytics';
import { StreaksApi } from '@/core/api';
import { formatDate, normaliseDateWithoutHours } from '@/core/dates';
import { logError } from '@/core/logging';
import { setUserProperty } from '@/core/messaging';
import {
  cancelLocalNotification,
  hasPushNotificationPermissions,
  LocalNotificationType,
  showLocalNotification,
} from '@/core/notifications';
import {
  ActionType,
  isOutdated,
  store,
  StreakLocalActions,
  type AppDispatch,
  type RootState,
  type StreakLocalState,
} from '@/core/store';
import { t } from '@/core/texts';
import { promiseTimeout } from '@/lib/utils';
import { enqueueAction, type FindFollowUp } from '@/navigation/postActivity';
import type { StreakResult } from '@contract/progress';

import { dayOfStamp, reminderTime, streakAfterActivity } from './streakRules';

export const STREAK_REMINDER_ID = 1200101;

/** A follow-up that takes longer than ten seconds is dropped, and with it the celebration. */
const MAX_WAIT_MS = 8000;

/** Undefined if there is no open streak, or if the request fails or takes too long. */
export async function fetchRemoteStreak(): Promise<StreakResult['streak']> {
  try {
    const request = StreaksApi.getOpenStreak();
    const result = await promiseTimeout(request, undefined, 'open streak', MAX_WAIT_MS);
    return result?.data?.streakResult?.streak;
  } catch (error) {
    logError(error, 'error fetching the open streak');
    return undefined;
  }
}

function remindTomorrow() {
  cancelLocalNotification(STREAK_REMINDER_ID);
  showLocalNotification({
    id: STREAK_REMINDER_ID,
    type: LocalNotificationType.StreakReminder,
    title: t('daily-goal.reminder_title'),
    body: t('daily-goal.reminder_body'),
    time: reminderTime(Date.now()),
  });
}

async function onStreakCompleted(count: number) {
  const { notificationsEnabled } = await hasPushNotificationPermissions();
  if (notificationsEnabled) remindTomorrow();
  setUserProperty('streak_count', count);
}

/** The first activity of a day is celebrated: once, also when two follow each other quickly. */
function isCelebrationDue({ streaks, modalManager }: RootState) {
  const today = formatDate(Date.now());
  return (
    dayOfStamp(streaks.streakCompleted) === today &&
    dayOfStamp(streaks.streakModalLastShown) !== today &&
    !modalManager.actionQueue.some(
      entry => entry.type === ActionType.ShowStreakModal && !isOutdated(entry),
    )
  );
}

interface Update {
  /** As it was when the activity was completed: the Today tab may have changed it since. */
  prevStreak: StreakLocalState;
  streak: StreakResult['streak'];
}

/** Updates the streak, its reminder and its celebration after an activity. */
export const processUpdatedStreak =
  ({ prevStreak, streak }: Update) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const progress = streakAfterActivity(prevStreak, streak, Date.now());
    if (progress) {
      dispatch({ type: StreakLocalActions.UPDATE_STREAK, payload: progress });
      onStreakCompleted(progress.currentStreak).catch(error =>
        logError(error, 'Could not follow up a streak'),
      );
    }
    if (!isCelebrationDue(getState())) return;
    analytics.track('daily_goal_completed', { streak: getState().streaks.currentStreak });
    // The celebration may be closed on the next day, or in another time zone, where this moment belongs to it.
    const payload = { completedAt: normaliseDateWithoutHours(Date.now()).getTime() };
    dispatch(
      enqueueAction({
        type: ActionType.ShowStreakModal,
        onDismiss: () => void dispatch({ type: StreakLocalActions.STREAK_MODAL_SHOWN, payload }),
      }),
    );
  };

/** Finds out how an activity has changed the user's streak. */
export const findStreakFollowUp: FindFollowUp = async () => {
  const prevStreak = store.getState().streaks;
  const streak = await fetchRemoteStreak();
  return () => store.dispatch(processUpdatedStreak({ prevStreak, streak }));
};
