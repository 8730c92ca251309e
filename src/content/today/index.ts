export { TODAY_PREFETCH } from './fetchToday';
export { useTodayTab } from './todayFeed';
export {
  useGetCachedTodayCollections,
  useGetCachedTodayRecommendation,
  useGetToday,
  useIsFeedOutdated,
  useEditToday,
  useEditTodayRecommendation,
  useRemoveTodayChallenge,
} from './todayCache';
