export { usePauseChatInAppNotifications } from './useChatInAppNotifications';
export { useChannelEventListener } from './channels/channelHooks';
export { useCoupleChannel } from './channels/CoupleChannelProvider';
export {
  isCounted,
  isTwainedSystemMessage,
  type ChatMessageRecord,
} from './channels/hiddenMessages';
export { CHAT_LIST_KEY } from './channels/offlineCopy';
export { useChannel } from './channels/useChannel';
export { ChatScreen, type ChatScreenProps } from './ChatScreen';
export {
  useChatClient,
  useChatEventListener,
  useOnChatReconnect,
} from './client/ChatClientProvider';
export { hurryChatClient } from './client/loadChatClient';
export { CoupleChat } from './CoupleChat';
export { useTranscript } from './useTranscript';
