import type { Event, EventTypes } from 'stream-chat';

import { useRefreshItem } from '@/content/copies';
import { useUserId } from '@/core/profile';
import { useChatClient, useChatEventListener } from '@/features/chat';
import type { ConversationType } from '@contract/content';

/** What the service notes on a channel; events carry it in one of two places. */
interface ChannelData {
  conversationId?: string;
  clientConversationType?: ConversationType;
  packId?: string;
}

const NEW_MESSAGE: EventTypes[] = ['message.new', 'notification.message_new'];

/**
 * Lets the screens of a conversation follow the partner: each answer comes with a silent message in the
 * conversation's chat.
 */
export function useFollowConversations() {
  const { chatClient } = useChatClient();
  const userId = useUserId();
  const refreshItem = useRefreshItem();

  useChatEventListener(NEW_MESSAGE, ({ message, cid = '', channel }: Event) => {
    if (!message?.silent || message.user?.id === userId) return;
    const told = { ...channel, ...chatClient?.activeChannels[cid]?.data } as ChannelData;
    const { conversationId, clientConversationType: type, packId } = told;
    if (type === 'pack_question') void refreshItem('question_pack', packId);
    else if (type) void refreshItem(type, conversationId);
  });
}
