export { TODAY_PREFETCH, useTodayTab } from './todayFeed';
export {
  useGetCachedTodayCollections,
  useGetCachedTodayRecommendation,
  useGetToday,
} from './todayLookups';
export { useEditToday, useEditTodayRecommendation, useRemoveTodayChallenge } from './useEditToday';
