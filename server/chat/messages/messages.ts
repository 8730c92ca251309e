import { randomUUID } from 'node:crypto';

import { channelView } from '../channels/channelView';
import { unreadCounts } from '../channels/unread';
import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
import { send } from '../connections/Connections';
import { channelEvent, tellWatchers } from '../connections/events';
import { showsInChannel, type Channel, type Message, type MessageContent } from '../records';
import { findMessage, messageView } from './messageView';

/** The client sends messages back as it got them, with these, which only the service decides. */
const SERVICE_FIELDS = [
  'cid',
  'created_at',
  'deleted_at',
  'error',
  'id',
  'latest_reactions',
  'own_reactions',
  'quoted_message',
  'reaction_counts',
  'reaction_groups',
  'reaction_scores',
  'reply_count',
  'status',
  'type',
  'updated_at',
  'user',
  'user_id',
];

const contentOf = (input: object): MessageContent =>
  Object.fromEntries(Object.entries(input).filter(([field]) => !SERVICE_FIELDS.includes(field)));

function countAsUnread(channel: Channel, message: Message) {
  for (const [userId, mark] of Object.entries(channel.read)) {
    if (userId === message.userId) {
      channel.read[userId] = {
        last_read: message.created_at,
        last_read_message_id: message.id,
        unread_messages: 0,
      };
    } else if (!message.content.silent && showsInChannel(message)) {
      mark.unread_messages += 1;
    }
  }
}

/** Members who don't watch the channel hear of it too, so that the app can show an alert. */
function announce(chat: Chat, channel: Channel, message: Message) {
  const view = messageView(chat.state, message);
  const event = { userId: message.userId, message: view };
  for (const connection of chat.connections.all()) {
    const counts = unreadCounts(chat, connection.userId);
    if (connection.watched.has(channel.cid))
      send(connection, channelEvent(chat, channel, { type: 'message.new', ...event, ...counts }));
    else if (channel.members.includes(connection.userId))
      send(
        connection,
        channelEvent(chat, channel, {
          type: 'notification.message_new',
          ...event,
          ...counts,
          channel: channelView(chat, channel),
        }),
      );
  }
}

export function postMessage(
  chat: Chat,
  channel: Channel,
  userId: string,
  input: MessageContent & { id?: string; type?: string },
): Message {
  if (findMessage(chat.state, input.id))
    throw new ChatError('badInput', `message ${input.id} already exists`);
  const content = contentOf(input);
  const created_at = chat.now();
  const message: Message = {
    id: input.id ?? `${userId}-${randomUUID()}`,
    cid: channel.cid,
    userId,
    type: input.type === 'system' ? 'system' : content.parent_id ? 'reply' : 'regular',
    content,
    reactions: [],
    created_at,
    updated_at: created_at,
  };
  channel.messages.push(message);
  countAsUnread(channel, message);
  announce(chat, channel, message);
  return message;
}

export function changeMessage(
  chat: Chat,
  channel: Channel,
  message: Message,
  content: MessageContent,
) {
  message.content = contentOf(content);
  message.updated_at = chat.now();
  tellWatchers(chat, channel, {
    type: 'message.updated',
    userId: message.userId,
    message: messageView(chat.state, message),
  });
}

export function deleteMessage(chat: Chat, channel: Channel, message: Message, hard: boolean) {
  Object.assign(message, {
    type: 'deleted',
    deleted_at: chat.now(),
    reactions: [],
    content: { ...message.content, text: '', attachments: [] },
  });
  if (hard) channel.messages.splice(channel.messages.indexOf(message), 1);
  tellWatchers(chat, channel, {
    type: 'message.deleted',
    userId: message.userId,
    message: messageView(chat.state, message),
    hard_delete: hard,
  });
}
