export { UsActivityCard } from './activity/UsActivityCard';
export { UsResults } from './activity/UsResults';
export { ProfileBackground, ProfileDefaultBackground } from './header/ProfileBackground';
export { UsHeader } from './header/UsHeader';
export {
  BlurredBackground,
  SharingImageBackground,
  SharingLoading,
} from './sharing/blurredBackgrounds';
export { CoupleGameSharing } from './sharing/CoupleGameSharing';
export { EmailIcon } from './sharing/glyphs';
export { MessagesShareButton } from './sharing/MessagesShareButton';
export { sendEmail } from './sharing/sendEmail';
export {
  AnniversarySharing,
  CoupleActivitySharing,
  DailyQuestionSharing,
} from './sharing/sharingScreens';
export { UsTab } from './UsTab';
export { useUsTab, type UsTabSummary } from './useUsTab';
export { useUsTabBarOptions } from './useUsTabBarOptions';
