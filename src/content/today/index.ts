export { TODAY_PREFETCH, useTodayTab } from './todayFeed';
export {
  useGetCachedTodayCollections,
  useGetCachedTodayRecommendation,
  useGetToday,
  useEditToday,
  useEditTodayRecommendation,
  useRemoveTodayChallenge,
} from './todayCache';
