import type { Chat } from '../Chat';
import type { Channel } from '../records';
import { send, type Connection } from './Connections';
import { personView } from './people';

interface ChannelEvent {
  type: string;
  userId: string;
  [field: string]: unknown;
}

/** An event without `cid` would never reach the channel in the client. */
export const channelEvent = (chat: Chat, channel: Channel, { userId, ...event }: ChannelEvent) => ({
  ...event,
  cid: channel.cid,
  channel_id: channel.id,
  channel_type: channel.type,
  created_at: chat.now(),
  user: personView(chat, userId),
});

const sendLater = (chat: Chat, connections: Connection[], event: object) =>
  chat.afterChange(() => connections.forEach(connection => send(connection, event)));

/** Only members can watch a channel. */
export const watching = ({ connections }: Chat, { cid, members }: Channel): Connection[] =>
  members.flatMap(connections.of).filter(({ watched }) => watched.has(cid));

/** Sent to all who watch the channel, including the user who caused it. */
export function tellWatchers(chat: Chat, channel: Channel, event: ChannelEvent) {
  const told = channelEvent(chat, channel, event);
  sendLater(chat, watching(chat, channel), told);
  return told;
}

export const tellPerson = (chat: Chat, channel: Channel, event: ChannelEvent) =>
  sendLater(chat, chat.connections.of(event.userId), channelEvent(chat, channel, event));
