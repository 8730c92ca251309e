export { TodayTab } from './TodayTab';
export { rateApp } from './useRatingsPrompt';
