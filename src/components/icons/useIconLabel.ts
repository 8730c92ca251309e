import { useTranslation } from '@/core/texts';
import type { TextKey } from '@/core/texts';

import type { IconName } from './iconNames';

/** What a screen reader says for a control that shows only this icon. */
const names: Partial<Record<IconName, TextKey>> = {
  addIcon: 'accessibility.add',
  addReactionIcon: 'daily-question.add_reaction',
  backIcon: 'accessibility.back',
  bookmarkIcon: 'packs.more_options_bookmark',
  bookmarkedIcon: 'packs.more_options_unbookmark',
  bulbIcon: 'accessibility.information',
  cameraIcon: 'accessibility.choose_photo',
  chatIcon: 'accessibility.comments',
  closeIcon: 'accessibility.close',
  commentIcon: 'accessibility.comments',
  copyIcon: 'accessibility.copy',
  copyIdIcon: 'accessibility.copy',
  editIcon: 'misc.edit',
  ffrwIcon: 'accessibility.forward',
  flattenShareIcon: 'sharing.share_generic_cta',
  forwardIcon: 'accessibility.forward',
  heartCameraIcon: 'accessibility.choose_photo',
  infoIcon: 'accessibility.information',
  infoWhiteIcon: 'accessibility.information',
  languageIcon: 'settings.language',
  likeIcon: 'accessibility.like',
  likeOffIcon: 'accessibility.like',
  likeOnIcon: 'accessibility.like',
  moreIcon: 'accessibility.more',
  muteOff: 'accessibility.mute',
  muteOn: 'accessibility.unmute',
  notificationsIcon: 'accessibility.notifications',
  overflowMenuIcon: 'accessibility.more',
  partnerPairingIcon: 'daily-question.pair_cta',
  pauseIcon: 'accessibility.pause',
  pencilIcon: 'misc.edit',
  pictureIcon: 'accessibility.choose_photo',
  playIcon: 'guided-conversations.play',
  replayIcon: 'guided-conversations.replay',
  rewindIcon: 'accessibility.rewind',
  sendMessageIcon: 'accessibility.send',
  settingsIcon: 'accessibility.settings',
  shareIcon: 'sharing.share_generic_cta',
  thumbsDownIcon: 'accessibility.dislike',
  thumbsUpIcon: 'accessibility.like',
  unbookmarkedIcon: 'packs.more_options_bookmark',
};

export function useIconLabel(icon?: string) {
  const t = useTranslation();
  const name = icon && names[icon as IconName];
  return name ? t(name) : undefined;
}
