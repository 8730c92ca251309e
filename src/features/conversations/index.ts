export { ConversationRatingBanner } from './ConversationRatingBanner';
export { CONVERSATION_TABS_HEIGHT } from './ConversationTabs';
export {
  ConversationTabsWrapper,
  type ConversationFrameHandle,
  type ConversationTabsWrapperProps,
} from './ConversationTabsWrapper';
export { InputBox } from './InputBox';
export { GuidedVideoPlayer, type VideoHandle } from './video/GuidedVideoPlayer';
export type { VideoEnd } from './video/usePlayback';
