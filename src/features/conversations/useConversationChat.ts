import { useState } from 'react';

import { useChatTabLockStatus, useGetConversationChannel } from '@/content/conversations';
import { useChannel, usePauseChatInAppNotifications } from '@/features/chat';
import { ChatTabStatus, type ConversationItem, type ConversationType } from '@contract/content';

/** The chat about a conversation: whether it is unlocked, and its channel. */
export function useConversationChat(
  item: ConversationItem,
  type: ConversationType,
  isVisible: boolean,
) {
  usePauseChatInAppNotifications();
  const status = useChatTabLockStatus(item, type);
  const isOpen = status === ChatTabStatus.unlocked;
  // Once a page was visible it keeps its chat, with all that was typed there.
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible && !wasVisible) setWasVisible(true);
  const channelId = useGetConversationChannel({
    id: item.id,
    type,
    shouldPerformRequest: isOpen && wasVisible,
  });
  const { channel, isUnread, error, reconnect } = useChannel(channelId, 'conversation');
  return { status, channelId, channel, isUnread, error, reconnect };
}

export type ConversationChatState = ReturnType<typeof useConversationChat>;
