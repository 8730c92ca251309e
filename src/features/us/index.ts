export { UsActivityCard } from './activity/UsActivityCard';
export { ProfileBackground, ProfileDefaultBackground } from './header/ProfileBackground';
export { UsHeader } from './header/UsHeader';
export { CoupleGameSharing } from './sharing/CoupleGameSharing';
export {
  AnniversarySharing,
  CoupleActivitySharing,
  DailyQuestionSharing,
} from './sharing/sharingScreens';
export { UsTab } from './UsTab';
export { useUsTab, type UsTabSummary } from './useUsTab';
export { useUsTabBarOptions } from './useUsTabBarOptions';
