export { AddReaction, Reaction, ReactionPrompt } from './answers/ReactionPrompt';
export { BubbleTip, PartnerBubbleTip, UserBubbleTip } from './answers/BubbleTip';
export { EmojiPicker } from './answers/EmojiPicker';
export { PartnerBubbleRow } from './answers/PartnerBubbleRow';
export { UserBubbleRow } from './answers/UserBubbleRow';
export { UserAvatar } from './avatars/UserAvatar';
export { UserAvatars } from './avatars/UserAvatars';
export { UserBubble } from './avatars/UserBubble';
export {
  BookmarkCardIcon,
  BookmarkHeaderIcon,
  BookmarkSmallIcon,
  BookmarkToolbarIcon,
} from './bookmarks/BookmarkIcons';
export type { ToastHandle } from './bookmarks/BookmarkStatusToast';
export {
  BookmarkSuccessToast,
  UnbookmarkToast,
  useBookmarkToast,
} from './bookmarks/BookmarkToasts';
export { CardBar, CardFooter, useCardSize } from './cards/CardFooter';
export { nextStep } from './cards/nextStep';
export { FormPage, Question } from './forms/FormPage';
export { Introduction } from './Introduction';
export { CoupleGameBackground, CoupleGameBackgroundSvg } from './games/CoupleGameBackground';
export { ContentRow } from './items/ContentRow';
export { ItemPicture } from './items/ItemPicture';
export { ItemRow, StatusBadge } from './items/ItemRow';
export { itemStatus, type Entry } from './items/itemStatus';
export { useItemTexts } from './items/useItemTexts';
export { AnsweredCounter } from './marks/AnsweredCounter';
export { CompletedIcon } from './marks/CompletedIcon';
export { HighlightLabel } from './marks/HighlightLabel';
export { Celebration, NextStep } from './nextSteps/NextStep';
export { EnableNotificationsHeader } from './notificationPrompts/EnableNotificationsHeader';
export { NotificationsButton } from './notificationPrompts/NotificationsButton';
export { UnsupportedModal } from './notificationPrompts/UnsupportedModal';
export { PairBubble } from './pairing/PairBubble';
export { PairingCard } from './pairing/PairingCard';
export { PairingIcon } from './pairing/PairingIcon';
export { PartnerIcon } from './pairing/PartnerIcon';
export { AuthorImage } from './pictures/AuthorImage';
export { PackImage, PackInset } from './pictures/PackImage';
export { PrivacyDisclaimer } from './privacy/PrivacyDisclaimer';
export { StepsGap, StepsHeader } from './StepsHeader';
export { TabHeader } from './TabHeader';
export { useShareText } from './useShareText';
export { SharingIcon } from './pictures/SharingIcon';
export { DebugDrawerToggle } from './DebugDrawerToggle';
