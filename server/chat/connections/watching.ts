import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
import type { Channel } from '../records';
import type { Connection } from './Connections';
import { tellWatchers, watching } from './events';

/** Who watches the channel, each named once. */
export const watchersOf = (chat: Chat, channel: Channel): string[] => [
  ...new Set(watching(chat, channel).map(({ userId }) => userId)),
];

const tellOfWatcher = (chat: Chat, channel: Channel, userId: string, change: 'start' | 'stop') =>
  tellWatchers(chat, channel, {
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
  if (isFirst) tellOfWatcher(chat, channel, connection.userId, 'start');
}

export function stopWatching(chat: Chat, channel: Channel, connection: Connection) {
  const watched = connection.watched.delete(channel.cid);
  if (watched && !watchersOf(chat, channel).includes(connection.userId))
    tellOfWatcher(chat, channel, connection.userId, 'stop');
}
