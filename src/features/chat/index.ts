export { usePauseChatInAppNotifications } from './alerts/usePauseChatInAppNotifications';
export { useChannelEventListener, useChannelMessages } from './channels/channelHooks';
export { useCoupleChannel } from './channels/CoupleChannelProvider';
export { isTwainedSystemMessage } from './channels/hiddenMessages';
export { useChannel } from './channels/useChannel';
export { ChatScreen, type ChatScreenProps } from './ChatScreen';
export { useChatClient, useChatEventListener } from './client/ChatClientContext';
export { CoupleChat } from './couple/CoupleChat';
