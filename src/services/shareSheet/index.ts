export type { ShareTarget, Story } from './sharedPicture';
export type { SharedText, ShareOutcome } from './sharedText';
export {
  deleteOldBackgrounds,
  isAppInstalled,
  sharePicture,
  shareStory,
  shareToChat,
} from './sharePicture';
export { shareText } from './shareSheet';
