import { channelOf, route, type ChatCall } from '../ChatCall';
import { ChatError } from '../ChatError';
import { tellWatchers } from '../connections/events';
import { stopWatching, watch } from '../connections/watching';
import { postMessage } from '../messages/messages';
import { messageView } from '../messages/messageView';
import type { Channel, MessageContent } from '../records';
import { matches, type Filter } from './channelFilter';
import { addMembers, idOf, openChannel, removeMembers } from './channels';
import { channelStateView, channelView, type Page } from './channelView';
import { markRead } from './unread';

const CHANNELS = 30;
const MESSAGES_OF_MANY = 25;
const MESSAGES_OF_ONE = 100;

interface Asked {
  watch?: boolean;
  presence?: boolean;
  state?: boolean;
}

const watchIfAsked = ({ chat, connection, body }: ChatCall<Asked>, channel: Channel) => {
  if (body.watch) watch(chat, channel, connection, body.presence);
};

const latestFirst = (a: Channel, b: Channel) => latestOf(b).localeCompare(latestOf(a));
const latestOf = ({ messages, created_at }: Channel) => messages.at(-1)?.created_at ?? created_at;

interface Search extends Asked {
  filter_conditions?: Filter;
  limit?: number;
  offset?: number;
  message_limit?: number;
}

function findChannels(call: ChatCall<Search>) {
  const { chat, userId, isServer, body } = call;
  const { offset = 0, limit = CHANNELS, message_limit = MESSAGES_OF_MANY } = body;
  const found = Object.values(chat.state.channels)
    .filter(channel => isServer || channel.members.includes(userId))
    .filter(channel => matches(channel, body.filter_conditions ?? {}))
    .sort(latestFirst)
    .slice(offset, offset + limit);
  found.forEach(channel => watchIfAsked(call, channel));
  const size = body.state === false ? 0 : message_limit;
  return { channels: found.map(channel => channelStateView(chat, channel, { userId, size })) };
}

interface Query extends Asked {
  data?: { members?: (string | { user_id: string })[]; created_by_id?: string };
  messages?: Page;
}

/** Makes the channel when it is new. */
function queryChannel(call: ChatCall<Query>) {
  const { chat, userId, isServer, body, parameters } = call;
  const { type = '', id } = parameters;
  const { members = [], created_by_id, ...custom } = body.data ?? {};
  const channel =
    chat.state.channels[`${type}:${id}`] ??
    openChannel(chat, {
      type,
      id,
      createdBy: created_by_id ?? userId,
      members: isServer || members.map(idOf).includes(userId) ? members : [userId, ...members],
      custom,
    });
  channelOf({ ...call, parameters: { type, id: channel.id } });
  watchIfAsked(call, channel);
  const size = body.state === false ? 0 : MESSAGES_OF_ONE;
  return channelStateView(chat, channel, { userId, page: body.messages, size });
}

interface Change {
  add_members?: string[];
  remove_members?: string[];
}

export const channelRoutes = [
  route('POST', '/channels', findChannels),
  route('POST', '/channels/{type}/query', queryChannel),
  route('POST', '/channels/{type}/{id}/query', queryChannel),

  route<Change>('POST', '/channels/{type}/{id}', call => {
    if (!call.isServer) throw new ChatError('notAllowed', 'only servers change members');
    const channel = channelOf(call);
    addMembers(call.chat, channel, call.body.add_members ?? []);
    removeMembers(call.chat, channel, call.body.remove_members ?? []);
    return { channel: channelView(call.chat, channel) };
  }),

  route<{ message: MessageContent }>('POST', '/channels/{type}/{id}/message', call => {
    const { chat, userId, body } = call;
    const message = postMessage(chat, channelOf(call), userId, body.message);
    return { message: messageView(chat.state, message, userId) };
  }),

  route('POST', '/channels/{type}/{id}/read', call => ({
    event: markRead(call.chat, channelOf(call), call.userId),
  })),

  route<{ event: { type: string } }>('POST', '/channels/{type}/{id}/event', call => ({
    event: tellWatchers(call.chat, channelOf(call), { ...call.body.event, userId: call.userId }),
  })),

  route('POST', '/channels/{type}/{id}/stop-watching', call => {
    if (call.connection) stopWatching(call.chat, channelOf(call), call.connection);
    return {};
  }),
];
