import type { Chat } from '../Chat';
import { sendToPerson, sendToWatchers, stopWatching } from '../connections/events';
import { savePerson } from '../connections/people';
import type { Channel } from '../records';
import { channelView } from './channelView';

type MemberInput = string | { user_id: string };

export const idOf = (member: MemberInput) => (typeof member === 'string' ? member : member.user_id);

export function addMembers(chat: Chat, channel: Channel, members: MemberInput[]) {
  for (const userId of new Set(members.map(idOf))) {
    if (channel.members.includes(userId)) continue;
    if (!chat.state.people[userId]) savePerson(chat, { id: userId });
    channel.members.push(userId);
    chat.lists.addMember(userId, channel);
    channel.read[userId] = { last_read: chat.now(), unread_messages: 0 };
    sendToPerson(chat, channel, {
      type: 'notification.added_to_channel',
      userId,
      channel: channelView(chat, channel),
    });
  }
}

export function removeMembers(chat: Chat, channel: Channel, members: MemberInput[]) {
  for (const userId of members.map(idOf).filter(id => channel.members.includes(id))) {
    chat.connections.of(userId).forEach(connection => stopWatching(chat, channel, connection));
    channel.members.splice(channel.members.indexOf(userId), 1);
    delete channel.read[userId];
    sendToPerson(chat, channel, {
      type: 'notification.removed_from_channel',
      userId,
      channel: channelView(chat, channel),
    });
  }
}

export function deleteChannel(chat: Chat, channel: Channel) {
  removeMembers(chat, channel, [...channel.members]);
  const ids = chat.lists.messageIds(channel.cid);
  for (const id of ids.flatMap(one => [one, ...chat.lists.messageIds(one)]))
    delete chat.state.messages[id];
  delete chat.state.channels[channel.cid];
}

interface NewChannel {
  type: string;
  id: string;
  createdBy: string;
  members: MemberInput[];
  custom: Record<string, unknown>;
}

export function openChannel(chat: Chat, { members, ...given }: NewChannel) {
  const cid = `${given.type}:${given.id}`;
  const channel = { ...given, cid, created_at: chat.now(), members: [], read: {} };
  chat.state.channels[cid] = channel;
  addMembers(chat, channel, members);
}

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
  sendToPerson(chat, channel, {
    type: 'notification.mark_read',
    userId,
    channel: channelView(chat, channel),
    last_read_message_id,
    ...unreadCounts(chat, userId),
  });
  return sendToWatchers(chat, channel, { type: 'message.read', userId, last_read_message_id });
}
