import type { Event, EventTypes } from 'stream-chat';

import { useChangeItem, useFindItem, useRefreshItem } from '@/content/items';
import { getAnswers, isConversationType } from '@/content/rules';
import { useUserId } from '@/core/profile';
import { useChatClient, useChatEventListener } from '@/features/chat';
import { sleep } from '@/lib/utils';
import { ConversationType } from '@contract/content';

/** The service's data on a channel. In events it is in one of two places. */
interface ChannelData {
  conversationId?: string;
  clientConversationType?: ConversationType;
  packId?: string;
}

const NEW_MESSAGE: EventTypes[] = ['message.new', 'notification.message_new'];
const READ_HERE: EventTypes[] = ['notification.mark_read'];

/** By then, the device on which the user has answered knows that the service has the answer. */
const OWN_ANSWER_MS = 3000;

/**
 * Lets the screens of a conversation follow the partner, and the user's other devices: each answer comes with a
 * silent message in the conversation's chat.
 */
export function useFollowConversations() {
  const { chatClient } = useChatClient();
  const userId = useUserId();
  const refreshItem = useRefreshItem();
  const findItem = useFindItem();
  const changeItem = useChangeItem();
  const channelDataOf = ({ cid = '', channel }: Event) =>
    ({ ...channel, ...chatClient?.activeChannels[cid]?.data }) as ChannelData;

  const isAnswered = (type: ConversationType, id: string) => {
    const item = findItem(type, id);
    return !item || getAnswers(item, type).user;
  };

  useChatEventListener(NEW_MESSAGE, async event => {
    const { message } = event;
    const { conversationId: id = '', clientConversationType: type, packId } = channelDataOf(event);
    if (!message?.silent || !isConversationType(type)) return;
    if (message.user?.id === userId) {
      await sleep(OWN_ANSWER_MS);
      if (isAnswered(type, id)) return;
    }
    if (type === 'pack_question') void refreshItem('question_pack', packId);
    else void refreshItem(type, id);
  });

  // The question's card shows the number of unread messages. Reset it when the user has read them.
  useChatEventListener(READ_HERE, event => {
    const { conversationId: id, clientConversationType: type } = channelDataOf(event);
    if (id && type === ConversationType.question && findItem(type, id)?.unreadCount)
      void changeItem(type, id, { to: () => ({ unreadCount: 0 }) });
  });
}
