export { BubbleTip, PartnerBubbleTip, UserBubbleTip } from './answers/BubbleTip';
export { PartnerBubbleRow } from './answers/PartnerBubbleRow';
export { EmojiPicker } from './answers/EmojiPicker';
export { AddReaction, Reaction, ReactionPrompt } from './answers/Reactions';
export { UserBubbleRow } from './answers/UserBubbleRow';
export { AuthorImage } from './AuthorImage';
export { PartnerIcon } from './avatars/PartnerIcon';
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
export { AnsweredCounter } from './cards/AnsweredCounter';
export { ContentCard, useCardSize, type CardPlace } from './cards/ContentCard';
export { ConversationCard } from './cards/ConversationCard';
export { nextAction } from './cards/nextAction';
export { CompletedIcon } from './CompletedIcon';
export { CoupleGameBackground, CoupleGameBackgroundSvg } from './CoupleGameBackground';
export { DebugDrawerToggle } from './DebugDrawerToggle';
export { HighlightLabel } from './HighlightLabel';
export { ContentRow } from './items/ContentRow';
export { PackImage } from './items/ItemPicture';
export { ItemList, ItemRow } from './items/ItemRow';
export { itemStatus, type Entry } from './items/itemStatus';
export { StatusBadge, Thumbnail } from './items/Thumbnail';
export { useItemTexts } from './items/useItemTexts';
export { EnableNotificationsHeader, NotificationsButton } from './NotificationPrompts';
export { EmptyState, type EmptyStateProps } from './pages/EmptyState';
export { FormPage, Question } from './pages/FormPage';
export { Introduction } from './pages/Introduction';
export { Celebration } from './pages/Celebration';
export { NextStep } from './pages/NextStep';
export { PrivacyDisclaimer } from './pages/PrivacyDisclaimer';
export { StepsGap, StepsHeader } from './pages/StepsHeader';
export { TabHeader } from './pages/TabHeader';
export { PairBubble, PairingCard, PairingIcon } from './PairingPrompts';
export { SharingIcon } from './SharingIcon';
export { UnsupportedModal } from './UnsupportedModal';
export { useShareText } from './useShareText';
