import { formatDate, type DateInput } from '@/core/dates';
import type { StreakLocalState } from '@/core/store';
import type { StreakResult } from '@contract/progress';

const DAY_MS = 86_400_000;

/**
 * The user's calendar day that a stamp belongs to, as "yyyy-MM-dd"; none for a stamp of 0. The
 * service may mark a day by its midnight in UTC: every other stamp is an instant in local time.
 */
export function dayOfStamp(stamp = 0): string | undefined {
  if (!stamp) return undefined;
  return stamp % DAY_MS === 0 ? new Date(stamp).toISOString().slice(0, 10) : formatDate(stamp);
}

const dayBefore = (now: DateInput) => {
  const date = new Date(now);
  return formatDate(new Date(date.getFullYear(), date.getMonth(), date.getDate() - 1));
};

/** Nine in the evening of the next day, in local time. */
export const reminderTime = (now: DateInput): number => {
  const date = new Date(now);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + 1, 21).getTime();
};

type StreakProgress = Pick<StreakLocalState, 'currentStreak' | 'streakCompleted'>;

/**
 * The streak after an activity; undefined if it doesn't change. If the service has no streak or can't
 * be reached, the app calculates it.
 */
export function streakAfterActivity(
  { currentStreak, streakCompleted }: StreakProgress,
  remote: StreakResult['streak'],
  now: number,
): StreakProgress | undefined {
  if (remote) {
    if (remote.days === currentStreak) return undefined;
    return { currentStreak: remote.days, streakCompleted: remote.lastGoalUserTimestamp || 0 };
  }
  const lastDay = dayOfStamp(streakCompleted);
  if (lastDay === formatDate(now)) return undefined;
  const isContinued = lastDay === dayBefore(now);
  return { currentStreak: isContinued ? currentStreak + 1 : 1, streakCompleted: now };
}
