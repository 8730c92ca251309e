import { randomUUID } from 'node:crypto';
import { z } from 'zod';

import { unreadCounts } from '../channels/channels';
import { channelView } from '../channels/channelView';
import type { Chat } from '../Chat';
import type { ChatCall } from '../ChatCall';
import { ChatError } from '../ChatError';
import { send } from '../connections/Connections';
import { channelEvent, sendToWatchers } from '../connections/events';
import { showsInChannel, type Channel, type Message, type MessageContent } from '../records';
import { messageView } from './messageView';

const MAX_LENGTH = 5000;

/** With the fields that this service uses; the app adds others. */
export const Content: z.ZodType<MessageContent> = z.looseObject({
  text: z.string().max(MAX_LENGTH).optional(),
  attachments: z.array(z.looseObject({})).max(30).optional(),
  parent_id: z.string().optional(),
  show_in_channel: z.boolean().optional(),
  quoted_message_id: z.string().nullish(),
  silent: z.boolean().optional(),
});

export const SentMessage = z.intersection(
  Content,
  z.looseObject({ id: z.string().min(1).max(200).optional(), type: z.string().optional() }),
);

/** Only the service sets these fields. The client sends them back with a message, so they are dropped. */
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

/** Fields that only the app's servers may set, so that users can't forge their messages. */
export const SERVER_FIELDS = ['data', 'related_notification', 'silent'];

export function contentOf(input: object, isServer: boolean): MessageContent {
  const refused = isServer ? SERVICE_FIELDS : [...SERVICE_FIELDS, ...SERVER_FIELDS];
  return Object.fromEntries(Object.entries(input).filter(([field]) => !refused.includes(field)));
}

/** Who writes has read the channel, unless a server wrote in their name. */
function countAsUnread(channel: Channel, message: Message, isServer: boolean) {
  for (const [userId, mark] of Object.entries(channel.read)) {
    if (userId === message.userId) {
      if (!isServer)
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

/** Members who don't watch the channel get an event as well, so that the app can show an alert. */
function announce(chat: Chat, channel: Channel, message: Message) {
  const event = { userId: message.userId, message: messageView(chat, message) };
  for (const connection of channel.members.flatMap(chat.connections.of)) {
    const counts = unreadCounts(chat, connection.userId);
    const details = connection.watched.has(channel.cid)
      ? { type: 'message.new', ...event, ...counts }
      : {
          type: 'notification.message_new',
          ...event,
          ...counts,
          channel: channelView(chat, channel),
        };
    send(connection, channelEvent(chat, channel, details));
  }
}

const typeOf = (content: MessageContent, asked: string | undefined, isServer: boolean) => {
  if (isServer && asked === 'system') return 'system';
  return content.parent_id ? 'reply' : 'regular';
};

export function postMessage(
  { chat, userId, isServer, body }: ChatCall<{ message: z.infer<typeof SentMessage> }>,
  channel: Channel,
): Message {
  const { id = `${userId}-${randomUUID()}`, type } = body.message;
  if (id in chat.state.messages) throw new ChatError('badInput', `message ${id} already exists`);
  const content = contentOf(body.message, isServer);
  if (content.parent_id && chat.state.messages[content.parent_id]?.cid !== channel.cid)
    throw new ChatError('badInput', 'the channel has no such message to reply to');
  const created_at = chat.now();
  const message: Message = {
    id,
    cid: channel.cid,
    userId,
    type: typeOf(content, type, isServer),
    content,
    reactions: [],
    created_at,
    updated_at: created_at,
  };
  chat.state.messages[id] = message;
  if (showsInChannel(message)) channel.last_message_at = created_at;
  countAsUnread(channel, message, isServer);
  chat.afterChange(() => {
    chat.lists.add(message);
    announce(chat, channel, message);
  });
  return message;
}

export function changeMessage(
  chat: Chat,
  channel: Channel,
  message: Message,
  content: MessageContent,
) {
  message.content = content;
  message.updated_at = chat.now();
  sendToWatchers(chat, channel, {
    type: 'message.updated',
    userId: message.userId,
    message: messageView(chat, message),
  });
}

export function deleteMessage(chat: Chat, channel: Channel, message: Message, hard: boolean) {
  Object.assign(message, {
    type: 'deleted',
    deleted_at: chat.now(),
    reactions: [],
    content: { ...message.content, text: '', attachments: [] },
  });
  if (hard) {
    delete chat.state.messages[message.id];
    chat.afterChange(() => chat.lists.remove(message));
  }
  sendToWatchers(chat, channel, {
    type: 'message.deleted',
    userId: message.userId,
    message: messageView(chat, message),
    hard_delete: hard,
  });
}
