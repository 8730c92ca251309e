export {
  fetchRemoteStreak,
  findStreakFollowUp,
  processUpdatedStreak,
} from './processUpdatedStreak';
export { useRefreshStreak, useStreak, useStreakSync, useUpdateStreak } from './useStreak';
