export type { SharedText, ShareOutcome, ShareTarget, Story } from './sharedContent';
export {
  deleteOldBackgrounds,
  isAppInstalled,
  sharePicture,
  shareStory,
  shareToChat,
} from './sharePicture';
export { shareText } from './shareSheet';
