export {
  fetchRemoteStreak,
  findStreakFollowUp,
  processUpdatedStreak,
} from './processUpdatedStreak';
export { useStreak, useStreakRefresh, useUpdateStreak } from './useStreak';
