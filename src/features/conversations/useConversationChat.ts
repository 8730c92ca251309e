import { useChatTabLockStatus, useGetConversationChannel } from '@/content/conversations';
import { useChannel, usePauseChatInAppNotifications } from '@/features/chat';
import { ChatTabStatus, type ConversationItem, type ConversationType } from '@contract/content';

import { useChatTracking } from './useChatTracking';

/** The chat that belongs to a conversation: whether it is open yet, and its channel once it is. */
export function useConversationChat(
  item: ConversationItem,
  type: ConversationType,
  isVisible: boolean,
) {
  usePauseChatInAppNotifications();
  const status = useChatTabLockStatus(item, type);
  const isOpen = status === ChatTabStatus.unlocked;
  const channelId = useGetConversationChannel({
    id: item.id,
    type,
    shouldPerformRequest: isOpen && isVisible,
  });
  const { channel, isUnread, error, reconnect } = useChannel(channelId, 'conversation');
  useChatTracking({ channel, item, type });
  return { status, channelId, channel, isUnread, error, reconnect };
}

export type ConversationChatState = ReturnType<typeof useConversationChat>;
