import type { Chat } from '../Chat';
import { tellPerson, tellWatchers } from '../connections/events';
import type { Channel } from '../records';
import { channelView } from './channelView';

export const unreadChannels = ({ lists }: Chat, userId: string) =>
  lists.channelsOf(userId).flatMap(({ cid, read }) => {
    const mark = read[userId];
    return mark?.unread_messages
      ? [{ channel_id: cid, unread_count: mark.unread_messages, last_read: mark.last_read }]
      : [];
  });

export function unreadCounts(chat: Chat, userId: string) {
  const channels = unreadChannels(chat, userId);
  const total = channels.reduce((sum, { unread_count }) => sum + unread_count, 0);
  return {
    unread_channels: channels.length,
    total_unread_count: total,
    unread_count: total,
    unread_threads: 0,
  };
}

export function markRead(chat: Chat, channel: Channel, userId: string) {
  const last_read_message_id = chat.lists.messageIds(channel.cid).at(-1);
  channel.read[userId] = { last_read: chat.now(), last_read_message_id, unread_messages: 0 };
  tellPerson(chat, channel, {
    type: 'notification.mark_read',
    userId,
    channel: channelView(chat, channel),
    last_read_message_id,
    ...unreadCounts(chat, userId),
  });
  return tellWatchers(chat, channel, { type: 'message.read', userId, last_read_message_id });
}
