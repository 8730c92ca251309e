export { TODAY_PREFETCH } from './fetchToday';
export { useTodayTab } from './todayFeed';
export {
  useGetCachedTodayCollections,
  useGetCachedTodayRecommendation,
  useGetToday,
  useEditToday,
  useEditTodayRecommendation,
  useRemoveTodayChallenge,
} from './todayCache';
