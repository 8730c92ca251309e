import { memo } from 'react';

import { useConversation } from '@/content/conversations';
import { useSettings } from '@/core/settings';

import type { ChannelRow } from './channelRow';
import { ConversationItem } from './ConversationItem';
import { ConversationItemSkeleton } from './ConversationItemSkeleton';
import type { Conversation } from './openConversation';

/** The conversation that a chat belongs to, with the state of the chat. */
export const ConversationChannelItem = memo(function ConversationChannelItem(row: ChannelRow) {
  const { conversationId, type, totalCount, updatedAt, ...chat } = row;
  const item = useConversation({ id: conversationId, type, messageCount: totalCount });
  const { coupleBackfillData } = useSettings().settings;
  if (!item) return <ConversationItemSkeleton />;
  // Before it, the chats of older conversations were made all at once.
  const isSinceBackfill = updatedAt > (coupleBackfillData?.completedAt ?? '');
  return (
    <ConversationItem
      entry={{ kind: type, item } as Conversation}
      {...chat}
      lastMessageAt={isSinceBackfill ? updatedAt : undefined}
    />
  );
});
