import type { Channel } from 'stream-chat';

import { isCoupleChat } from '@/content/rules';
import { logWarn } from '@/core/logging';
import { isCounted, type ChatMessageRecord } from '@/features/chat';
import type { ConversationType } from '@contract/content';

export interface LastMessage {
  fromUser: boolean;
  /** A message can have something else to show than its text. */
  kind: 'text' | 'photo' | 'deleted';
  text: string;
}

/** What the list shows of a conversation's chat. It outlives the connection and the app. */
export interface ChannelRow {
  channelId: string;
  conversationId: string;
  type: ConversationType;
  /** All messages, those for the app itself included: each answer adds one. */
  totalCount: number;
  messageCount: number;
  unreadCount: number;
  lastMessage?: LastMessage;
  /** When the last message came, or the channel was made. ISO 8601. */
  updatedAt: string;
}

/** What the service notes on the channel of a conversation. */
interface ChannelData {
  conversationId?: string;
  clientConversationType?: ConversationType;
  created_at?: string;
}

export function toLastMessage(
  message: ChatMessageRecord | undefined,
  userId: string,
): LastMessage | undefined {
  if (!message) return undefined;
  const fromUser = message.user?.id === userId;
  if (message.type === 'deleted') return { fromUser, kind: 'deleted', text: '' };
  const { related_notification: told, attachments } = message;
  const title = fromUser ? (told?.user?.title ?? told?.userTitle) : told?.partner?.title;
  const text = (told ? (title ?? told.title) : message.text) ?? '';
  return { fromUser, kind: !text && attachments?.length ? 'photo' : 'text', text };
}

/** Nothing for a channel that belongs to no conversation. */
export function toChannelRow(channel: Channel, userId: string): ChannelRow | undefined {
  const { id: channelId = '', state } = channel;
  const { conversationId, clientConversationType, created_at }: ChannelData = channel.data ?? {};
  if (isCoupleChat(channelId)) return undefined;
  if (!conversationId || !clientConversationType) {
    logWarn(`[Discuss] Channel with id ${channelId} has missing conversation metadata.`);
    return undefined;
  }
  const messages = (state.messages as ChatMessageRecord[]).filter(isCounted);
  return {
    channelId,
    conversationId,
    type: clientConversationType,
    totalCount: state.messages.length,
    messageCount: messages.length,
    unreadCount: channel.countUnread(),
    lastMessage: toLastMessage(messages.at(-1), userId),
    updatedAt: new Date(state.last_message_at ?? created_at ?? 0).toISOString(),
  };
}

/** The latest first; new versions take the place of old ones. */
export function mergeRows(known: ChannelRow[], news: ChannelRow[]) {
  const rows = new Map([...known, ...news].map(row => [row.channelId, row]));
  return [...rows.values()].sort((a, b) => b.updatedAt.localeCompare(a.updatedAt));
}
