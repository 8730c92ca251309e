import type { Chat } from '../Chat';
import type { Channel } from '../records';
import { send } from './Connections';

/** An event without `cid` would never reach the channel in the client. */
export const channelEvent = (
  chat: Chat,
  channel: Channel,
  event: { type: string; userId: string; [field: string]: unknown },
) => {
  const { userId, ...rest } = event;
  return {
    ...rest,
    cid: channel.cid,
    channel_id: channel.id,
    channel_type: channel.type,
    created_at: chat.now(),
    user: chat.state.people[userId],
  };
};

type ChannelEvent = Parameters<typeof channelEvent>[2];

/** Goes to everybody who watches the channel, to whoever caused it as well. */
export function tellWatchers(chat: Chat, channel: Channel, event: ChannelEvent) {
  const told = channelEvent(chat, channel, event);
  chat.connections.watching(channel.cid).forEach(connection => send(connection, told));
  return told;
}

export const tellPerson = (chat: Chat, channel: Channel, event: ChannelEvent) =>
  chat.connections
    .of(event.userId)
    .forEach(connection => send(connection, channelEvent(chat, channel, event)));
