import type { Chat } from '../Chat';
import { messageView } from '../messages/messageView';
import { showsInChannel, type Channel, type Message } from '../records';

/** The client sends no read marks and typing events unless they are allowed here. */
const CONFIG = {
  name: 'messaging',
  typing_events: true,
  read_events: true,
  connect_events: true,
  custom_events: true,
  delivery_events: false,
  reactions: true,
  replies: true,
  quotes: true,
  uploads: true,
  mutes: true,
  url_enrichment: false,
  max_message_length: 5000,
  commands: [],
};

const CAPABILITIES = [
  'delete-own-message',
  'quote-message',
  'read-events',
  'send-custom-events',
  'send-links',
  'send-message',
  'send-reaction',
  'send-reply',
  'send-typing-events',
  'typing-events',
  'update-own-message',
  'upload-file',
];

export interface Page {
  limit?: number;
  id_lt?: string;
  id_lte?: string;
  id_gt?: string;
  id_around?: string;
}

function pageOf(messages: Message[], page: Page, size: number): Message[] {
  const limit = page.limit ?? size;
  const last = (list: Message[]) => (limit ? list.slice(-limit) : []);
  const at = (id: string) => messages.findIndex(message => message.id === id);
  if (page.id_lt) return last(messages.slice(0, Math.max(0, at(page.id_lt))));
  if (page.id_lte) return last(messages.slice(0, at(page.id_lte) + 1));
  if (page.id_gt) return messages.slice(at(page.id_gt) + 1).slice(0, limit);
  if (page.id_around) {
    const start = Math.max(0, at(page.id_around) - Math.floor(limit / 2));
    return messages.slice(start, start + limit);
  }
  return last(messages);
}

export const channelView = ({ state }: Chat, channel: Channel) => ({
  ...channel.custom,
  id: channel.id,
  type: channel.type,
  cid: channel.cid,
  created_at: channel.created_at,
  updated_at: channel.created_at,
  last_message_at: channel.messages.at(-1)?.created_at,
  created_by: state.people[channel.createdBy],
  frozen: false,
  disabled: false,
  hidden: false,
  member_count: channel.members.length,
  config: { ...CONFIG, created_at: channel.created_at, updated_at: channel.created_at },
  own_capabilities: CAPABILITIES,
});

const memberView = ({ state }: Chat, channel: Channel, userId: string) => ({
  user_id: userId,
  user: state.people[userId],
  role: 'member',
  channel_role: 'channel_member',
  created_at: channel.created_at,
  updated_at: channel.created_at,
  banned: false,
  shadow_banned: false,
});

/** Everything the client keeps of a channel, with the asked page of its messages. */
export function channelStateView(
  chat: Chat,
  channel: Channel,
  { userId, page = {}, size }: { userId: string; page?: Page; size: number },
) {
  const { state, connections } = chat;
  const watchers = connections.watchersOf(channel.cid).map(id => state.people[id]);
  const members = channel.members.map(id => memberView(chat, channel, id));
  return {
    channel: channelView(chat, channel),
    members,
    membership: members.find(member => member.user_id === userId) ?? null,
    messages: pageOf(channel.messages.filter(showsInChannel), page, size).map(message =>
      messageView(state, message, userId),
    ),
    pinned_messages: [],
    watchers,
    watcher_count: watchers.length,
    read: channel.members.map(id => ({ user: state.people[id], ...channel.read[id] })),
  };
}
