import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
import type { Channel } from '../records';
import type { Connection } from './Connections';
import { tellWatchers } from './events';

const isWatchedBy = ({ connections }: Chat, { cid }: Channel, userId: string) =>
  connections.watchersOf(cid).includes(userId);

const tellOfWatcher = (chat: Chat, channel: Channel, userId: string, change: 'start' | 'stop') =>
  tellWatchers(chat, channel, {
    type: `user.watching.${change}`,
    userId,
    watcher_count: chat.connections.watchersOf(channel.cid).length,
  });

export function watch(
  chat: Chat,
  channel: Channel,
  connection: Connection | undefined,
  wantsPresence = false,
) {
  if (!connection) throw new ChatError('unknownConnection', 'connection id not found');
  const isFirst = !isWatchedBy(chat, channel, connection.userId);
  connection.watched.add(channel.cid);
  connection.wantsPresence ||= wantsPresence;
  if (isFirst) tellOfWatcher(chat, channel, connection.userId, 'start');
}

export function stopWatching(chat: Chat, channel: Channel, connection: Connection) {
  const watched = connection.watched.delete(channel.cid);
  if (watched && !isWatchedBy(chat, channel, connection.userId))
    tellOfWatcher(chat, channel, connection.userId, 'stop');
}
