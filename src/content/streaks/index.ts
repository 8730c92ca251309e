export {
  fetchRemoteStreak,
  findStreakFollowUp,
  processUpdatedStreak,
  STREAK_REMINDER_ID,
} from './processUpdatedStreak';
export { useRefreshStreak, useStreak, useStreakSync, useUpdateStreak } from './useStreak';
