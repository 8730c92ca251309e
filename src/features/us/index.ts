export { UsActivityCard } from './UsActivityCard';
export { UsResults } from './UsResults';
export { ProfileBackground, ProfileDefaultBackground } from './ProfileBackground';
export { UsHeader } from './UsHeader';
export {
  BlurredBackground,
  SharingImageBackground,
  SharingLoading,
} from './sharing/SharingBackground';
export { AnniversarySharing } from './sharing/AnniversarySharing';
export { CoupleActivitySharing } from './sharing/CoupleActivitySharing';
export { CoupleGameSharing } from './sharing/CoupleGameSharing';
export { DailyQuestionSharing } from './sharing/DailyQuestionSharing';
export { EmailIcon, sendEmail } from './sharing/sendEmail';
export { MessagesShareButton } from './sharing/MessagesShareButton';
export { UsTab } from './UsTab';
export { useUsTab, type UsTabSummary } from './useUsTab';
export { useUsTabBarOptions } from './useUsTabBarOptions';
