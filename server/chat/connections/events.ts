import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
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
const watching = ({ connections }: Chat, { cid, members }: Channel): Connection[] =>
  members.flatMap(connections.of).filter(({ watched }) => watched.has(cid));

/** Sent to all who watch the channel, including the user who caused it. */
export function sendToWatchers(chat: Chat, channel: Channel, event: ChannelEvent) {
  const sent = channelEvent(chat, channel, event);
  sendLater(chat, watching(chat, channel), sent);
  return sent;
}

export const sendToPerson = (chat: Chat, channel: Channel, event: ChannelEvent) =>
  sendLater(chat, chat.connections.of(event.userId), channelEvent(chat, channel, event));

/** The users who watch the channel, without duplicates. */
export const watchersOf = (chat: Chat, channel: Channel): string[] => [
  ...new Set(watching(chat, channel).map(({ userId }) => userId)),
];

const sendWatcherEvent = (chat: Chat, channel: Channel, userId: string, change: 'start' | 'stop') =>
  sendToWatchers(chat, channel, {
    type: `user.watching.${change}`,
    userId,
    watcher_count: watchersOf(chat, channel).length,
  });

export function watch(
  chat: Chat,
  channel: Channel,
  connection: Connection | undefined,
  wantsPresence = false,
) {
  if (!connection) throw new ChatError('unknownConnection', 'connection id not found');
  const isFirst = !watchersOf(chat, channel).includes(connection.userId);
  connection.watched.add(channel.cid);
  connection.wantsPresence ||= wantsPresence;
  if (isFirst) sendWatcherEvent(chat, channel, connection.userId, 'start');
}

export function stopWatching(chat: Chat, channel: Channel, connection: Connection) {
  const watched = connection.watched.delete(channel.cid);
  if (watched && !watchersOf(chat, channel).includes(connection.userId))
    sendWatcherEvent(chat, channel, connection.userId, 'stop');
}
