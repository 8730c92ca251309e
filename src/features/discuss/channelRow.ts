import { dequal } from 'dequal/lite';
import type { Channel } from 'stream-chat';

import { isConversationType, isCoupleChat } from '@/content/rules';
import { logWarn } from '@/core/logging';
import { isCounted, type ChatMessageRecord } from '@/features/chat';
import type { ConversationType } from '@contract/content';

export interface LastMessage {
  fromUser: boolean;
  /** What to show: the text, or a placeholder for a photo or a deleted message. */
  kind: 'text' | 'photo' | 'deleted';
  text: string;
}

/** What the list shows of a conversation's chat. It is stored on the device, for use without a connection. */
export interface ChannelRow {
  channelId: string;
  conversationId: string;
  type: ConversationType;
  /** The number of all messages, including hidden ones. Each answer adds one. */
  totalCount: number;
  messageCount: number;
  unreadCount: number;
  lastMessage?: LastMessage;
  /** Time of the last message or, if there is none, of the channel's creation. In ISO 8601. */
  updatedAt: string;
}

/** The service's data on the channel of a conversation. */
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
  const { related_notification: notification, attachments } = message;
  const title = fromUser
    ? (notification?.user?.title ?? notification?.userTitle)
    : notification?.partner?.title;
  const text = (notification ? (title ?? notification.title) : message.text) ?? '';
  return { fromUser, kind: !text && attachments?.length ? 'photo' : 'text', text };
}

/** Undefined if the channel belongs to no conversation that this version of the app can show. */
export function toChannelRow(channel: Channel, userId: string): ChannelRow | undefined {
  const { id: channelId = '', state } = channel;
  const { conversationId, clientConversationType, created_at }: ChannelData = channel.data ?? {};
  if (isCoupleChat(channelId)) return undefined;
  if (!conversationId || !isConversationType(clientConversationType)) {
    logWarn(`[Discuss] Channel with id ${channelId} has missing conversation metadata.`);
    return undefined;
  }
  const messages = (state.messages as ChatMessageRecord[]).filter(isCounted);
  const lastMessage = toLastMessage(messages.at(-1), userId);
  return {
    channelId,
    conversationId,
    type: clientConversationType,
    totalCount: state.messages.length,
    messageCount: messages.length,
    unreadCount: channel.countUnread(),
    // Stored rows lose undefined fields, so with one the row would seem to have changed after each start.
    ...(lastMessage && { lastMessage }),
    updatedAt: new Date(state.last_message_at ?? created_at ?? 0).toISOString(),
  };
}

/** Merges both lists, the latest first. Rows in `news` replace those with the same id. */
export function mergeRows(known: ChannelRow[], news: ChannelRow[]) {
  const rows = new Map([...known, ...news].map(row => [row.channelId, row]));
  return [...rows.values()].sort((a, b) => b.updatedAt.localeCompare(a.updatedAt));
}

const findIn = (known: ChannelRow[], { channelId }: ChannelRow) =>
  known.find(row => row.channelId === channelId);

/** Whether a page has no row that is new to the list. */
export const areAllKnown = (known: ChannelRow[], page: ChannelRow[]) =>
  page.every(row => findIn(known, row));

/** Whether the next page may have news as well: this one had some, and older rows are known. */
export function mayMissNews(known: ChannelRow[], page: ChannelRow[]) {
  const [oldest, last] = [known.at(-1), page.at(-1)];
  if (!oldest || !last || last.updatedAt <= oldest.updatedAt) return false;
  return page.some(row => !dequal(row, findIn(known, row)));
}
