import type { Chat } from '../Chat';
import { tellPerson } from '../connections/events';
import { savePerson } from '../connections/people';
import { stopWatching } from '../connections/watching';
import type { Channel } from '../records';
import { channelView } from './channelView';

type MemberInput = string | { user_id: string };

export const idOf = (member: MemberInput) => (typeof member === 'string' ? member : member.user_id);

export function addMembers(chat: Chat, channel: Channel, members: MemberInput[]) {
  for (const userId of members.map(idOf).filter(id => !channel.members.includes(id))) {
    if (!chat.state.people[userId]) savePerson(chat, { id: userId });
    channel.members.push(userId);
    channel.read[userId] = { last_read: chat.now(), unread_messages: 0 };
    tellPerson(chat, channel, {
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
    tellPerson(chat, channel, {
      type: 'notification.removed_from_channel',
      userId,
      channel: channelView(chat, channel),
    });
  }
}

interface NewChannel {
  type: string;
  /** Without one the channel is known by its members. */
  id?: string;
  createdBy: string;
  members: MemberInput[];
  custom: Record<string, unknown>;
}

export function openChannel(
  chat: Chat,
  { type, createdBy, members, custom, ...given }: NewChannel,
) {
  const id = given.id ?? `!members-${members.map(idOf).sort().join('-')}`;
  const cid = `${type}:${id}`;
  const channel = (chat.state.channels[cid] ??= {
    cid,
    type,
    id,
    custom,
    createdBy,
    created_at: chat.now(),
    members: [],
    messages: [],
    read: {},
  });
  addMembers(chat, channel, members);
  return channel;
}
