import type { Channel } from 'stream-chat';

import { useGetIsGuidedConversation, useGetIsGuidedPack } from '@/content/rules';
import { useAnalytics } from '@/core/analytics';
import { useUserId } from '@/core/profile';
import { isCounted, useChannelEventListener } from '@/features/chat';
import type { ContentTopic, ConversationItem, ConversationType, Guide } from '@contract/content';

const EVENTS = {
  'message.new': 'chat_message_sent',
  'message.updated': 'chat_message_edited',
  'message.deleted': 'chat_message_deleted',
} as const;
type Reported = keyof typeof EVENTS;

/** Fields that only some kinds of conversations have. */
type AnyItem = Partial<{
  heading: string;
  title: string;
  question: string;
  current: boolean;
  guide: Guide;
  topics: ContentTopic[];
  contentTopic: Pick<ContentTopic, 'name'>;
  topic: Partial<ContentTopic>;
}>;

function useChatData(item: ConversationItem, type: ConversationType) {
  const isGuidedConversation = useGetIsGuidedConversation();
  const isGuidedPack = useGetIsGuidedPack();
  const { heading, title, question, current, ...any }: AnyItem = item;
  const guided =
    (type === 'question' && isGuidedConversation(any)) ||
    (type === 'pack_question' && isGuidedPack(any));
  return {
    conversation_id: item.id,
    type,
    name: heading ?? title ?? question,
    relationship_area: (any.topics?.[0] ?? any.contentTopic ?? any.topic)?.name,
    daily: Boolean(current),
    guided,
    ...(guided && { guided_expert: any.guide?.author.name }),
  };
}

interface Chat {
  channel: Channel | undefined;
  item: ConversationItem;
  type: ConversationType;
}

/** Reports what the user writes in a conversation's chat, and the message that opens it. */
export function useChatTracking({ channel, item, type }: Chat) {
  const analytics = useAnalytics();
  const userId = useUserId();
  const data = useChatData(item, type);

  useChannelEventListener(
    channel,
    Object.keys(EVENTS) as Reported[],
    ({ type: event, message }) => {
      if (message?.user?.id !== userId || message.silent) return;
      analytics.track(EVENTS[event as Reported], data);
      // The client adds the message to the list before it sends the event.
      const isFirst = channel?.state.messages.filter(isCounted).length === 1;
      if (event === 'message.new' && isFirst) analytics.track('conversation_continued', data);
    },
  );
}
