import type { Chat } from '../Chat';
import { watchersOf } from '../connections/events';
import { personView } from '../connections/people';
import { messageView } from '../messages/messageView';
import type { Channel } from '../records';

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

const MAX_PAGE = 300;

export interface Page {
  limit?: number;
  id_lt?: string;
  id_lte?: string;
  id_gt?: string;
  id_around?: string;
}

/** The requested page of a channel's message ids, which are sorted from old to new. */
function pageOf(ids: readonly string[], page: Page, size: number): readonly string[] {
  const limit = Math.min(page.limit ?? size, MAX_PAGE);
  const last = (some: readonly string[]) => (limit > 0 ? some.slice(-limit) : []);
  if (page.id_lt) return last(ids.slice(0, Math.max(0, ids.lastIndexOf(page.id_lt))));
  if (page.id_lte) return last(ids.slice(0, ids.lastIndexOf(page.id_lte) + 1));
  if (page.id_gt) return ids.slice(ids.lastIndexOf(page.id_gt) + 1).slice(0, limit);
  if (page.id_around) {
    const start = Math.max(0, ids.lastIndexOf(page.id_around) - Math.floor(limit / 2));
    return ids.slice(start, start + limit);
  }
  return last(ids);
}

export const channelView = (chat: Chat, channel: Channel) => ({
  ...channel.custom,
  id: channel.id,
  type: channel.type,
  cid: channel.cid,
  created_at: channel.created_at,
  updated_at: channel.created_at,
  last_message_at: channel.last_message_at,
  created_by: personView(chat, channel.createdBy),
  frozen: false,
  disabled: false,
  hidden: false,
  member_count: channel.members.length,
  config: { ...CONFIG, created_at: channel.created_at, updated_at: channel.created_at },
  own_capabilities: CAPABILITIES,
});

const memberView = (chat: Chat, channel: Channel, userId: string) => ({
  user_id: userId,
  user: personView(chat, userId),
  role: 'member',
  channel_role: 'channel_member',
  created_at: channel.created_at,
  updated_at: channel.created_at,
  banned: false,
  shadow_banned: false,
});

/** Everything that the client keeps about a channel, with the requested page of its messages. */
export function channelStateView(
  chat: Chat,
  channel: Channel,
  { userId, page = {}, size }: { userId: string; page?: Page; size: number },
) {
  const watchers = watchersOf(chat, channel).map(id => personView(chat, id));
  const members = channel.members.map(id => memberView(chat, channel, id));
  return {
    channel: channelView(chat, channel),
    members,
    membership: members.find(member => member.user_id === userId) ?? null,
    messages: pageOf(chat.lists.messageIds(channel.cid), page, size)
      .flatMap(id => chat.state.messages[id] ?? [])
      .map(message => messageView(chat, message, userId)),
    pinned_messages: [],
    watchers,
    watcher_count: watchers.length,
    read: channel.members.map(id => ({ user: personView(chat, id), ...channel.read[id] })),
  };
}
