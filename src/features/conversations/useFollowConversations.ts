import type { Event, EventTypes } from 'stream-chat';

import { useChangeItem, useFindItem, useRefreshItem } from '@/content/copies';
import { useUserId } from '@/core/profile';
import { useChatClient, useChatEventListener } from '@/features/chat';
import { ConversationType } from '@contract/content';

/** The service's data on a channel. In events it is in one of two places. */
interface ChannelData {
  conversationId?: string;
  clientConversationType?: ConversationType;
  packId?: string;
}

const NEW_MESSAGE: EventTypes[] = ['message.new', 'notification.message_new'];
const READ_HERE: EventTypes[] = ['notification.mark_read'];

/**
 * Lets the screens of a conversation follow the partner: each answer comes with a silent message in the
 * conversation's chat.
 */
export function useFollowConversations() {
  const { chatClient } = useChatClient();
  const userId = useUserId();
  const refreshItem = useRefreshItem();
  const findItem = useFindItem();
  const changeItem = useChangeItem();
  const toldOf = ({ cid = '', channel }: Event) =>
    ({ ...channel, ...chatClient?.activeChannels[cid]?.data }) as ChannelData;

  useChatEventListener(NEW_MESSAGE, event => {
    const { message } = event;
    if (!message?.silent || message.user?.id === userId) return;
    const { conversationId, clientConversationType: type, packId } = toldOf(event);
    if (type === 'pack_question') void refreshItem('question_pack', packId);
    else if (type) void refreshItem(type, conversationId);
  });

  // The question's card shows the number of unread messages. Reset it when the user has read them.
  useChatEventListener(READ_HERE, event => {
    const { conversationId: id, clientConversationType: type } = toldOf(event);
    if (id && type === ConversationType.question && findItem(type, id)?.unreadCount)
      void changeItem(type, id, { to: () => ({ unreadCount: 0 }) });
  });
}
