import { z } from 'zod';

import { channelOf, checkServer, route, routeWithBody, type ChatCall } from '../ChatCall';
import { ChatError } from '../ChatError';
import { sendToWatchers, stopWatching, watch } from '../connections/events';
import { postMessage, SentMessage } from '../messages/messages';
import { messageView } from '../messages/messageView';
import type { Channel } from '../records';
import { Filter, matches } from './channelFilter';
import { addMembers, deleteChannel, idOf, openChannel, removeMembers, markRead } from './channels';
import { channelStateView, channelView } from './channelView';

const CHANNELS = 30;
const MESSAGES_OF_MANY = 25;
const MESSAGES_OF_ONE = 100;

const count = z.number().int().nonnegative().optional();

const Asked = z.object({
  watch: z.boolean().optional(),
  presence: z.boolean().optional(),
  state: z.boolean().optional(),
});

const watchIfAsked = (
  { chat, connection, body }: ChatCall<z.infer<typeof Asked>>,
  channel: Channel,
) => {
  if (body.watch) watch(chat, channel, connection, body.presence);
};

const latestFirst = (a: Channel, b: Channel) => latestOf(b).localeCompare(latestOf(a));
const latestOf = ({ last_message_at, created_at }: Channel) => last_message_at ?? created_at;

const Search = Asked.extend({
  filter_conditions: Filter.optional(),
  limit: count,
  offset: count,
  message_limit: count,
});

function findChannels(call: ChatCall<z.infer<typeof Search>>) {
  const { chat, userId, isServer, body } = call;
  const { offset = 0, limit = CHANNELS, message_limit = MESSAGES_OF_MANY } = body;
  const own = isServer ? Object.values(chat.state.channels) : chat.lists.channelsOf(userId);
  const found = own
    .filter(channel => matches(channel, body.filter_conditions ?? {}))
    .sort(latestFirst)
    .slice(offset, offset + Math.min(limit, CHANNELS));
  found.forEach(channel => watchIfAsked(call, channel));
  const size = body.state === false ? 0 : message_limit;
  return { channels: found.map(channel => channelStateView(chat, channel, { userId, size })) };
}

const Member = z.union([z.string(), z.object({ user_id: z.string() })]);

const Query = Asked.extend({
  data: z
    .looseObject({ members: z.array(Member).optional(), created_by_id: z.string().optional() })
    .optional(),
  messages: z
    .object({
      limit: count,
      id_lt: z.string().optional(),
      id_lte: z.string().optional(),
      id_gt: z.string().optional(),
      id_around: z.string().optional(),
    })
    .optional(),
});

/** Creates the channel when it is new and a server asks for it. */
function queryChannel(call: ChatCall<z.infer<typeof Query>>) {
  const { chat, userId, isServer, body, parameters } = call;
  const { type = '' } = parameters;
  const { members = [], created_by_id, ...custom } = body.data ?? {};
  // A channel without an id gets one that is made of its members' ids.
  const id = parameters.id ?? `!members-${members.map(idOf).sort().join('-')}`;
  if (isServer && !chat.state.channels[`${type}:${id}`])
    openChannel(chat, { type, id, createdBy: created_by_id ?? userId, members, custom });
  const channel = channelOf({ ...call, parameters: { type, id } });
  watchIfAsked(call, channel);
  const size = body.state === false ? 0 : MESSAGES_OF_ONE;
  return channelStateView(chat, channel, { userId, page: body.messages, size });
}

const Change = z.object({
  add_members: z.array(Member).optional(),
  remove_members: z.array(Member).optional(),
});

const Event = z.object({ event: z.looseObject({ type: z.string().min(1) }) });

/** Users may send typing events and custom ones, but none of the service's or of the app's servers. */
const mayUsersSend = (type: string) =>
  /^typing\.(start|stop)$/.test(type) || (/^\w+$/.test(type) && !type.startsWith('twained_'));

export const channelRoutes = [
  routeWithBody('POST', '/channels', Search, findChannels),
  routeWithBody('POST', '/channels/{type}/query', Query, queryChannel),
  routeWithBody('POST', '/channels/{type}/{id}/query', Query, queryChannel),

  routeWithBody('POST', '/channels/{type}/{id}', Change, call => {
    checkServer(call);
    const channel = channelOf(call);
    addMembers(call.chat, channel, call.body.add_members ?? []);
    removeMembers(call.chat, channel, call.body.remove_members ?? []);
    return { channel: channelView(call.chat, channel) };
  }),

  route('DELETE', '/channels/{type}/{id}', call => {
    checkServer(call);
    deleteChannel(call.chat, channelOf(call));
    return {};
  }),

  routeWithBody(
    'POST',
    '/channels/{type}/{id}/message',
    z.object({ message: SentMessage }),
    call => {
      const { chat, userId, isServer, body } = call;
      // The hosted service takes such a text for a command. It answers so if it doesn't know the command.
      if (!isServer && body.message.text?.startsWith('/'))
        return {
          message: { id: body.message.id, type: 'error', text: 'There is no such command' },
        };
      return { message: messageView(chat, postMessage(call, channelOf(call)), userId) };
    },
  ),

  route('POST', '/channels/{type}/{id}/read', call => ({
    event: markRead(call.chat, channelOf(call), call.userId),
  })),

  routeWithBody('POST', '/channels/{type}/{id}/event', Event, call => {
    const { chat, userId, isServer, body } = call;
    if (!isServer && !mayUsersSend(body.event.type))
      throw new ChatError('notAllowed', `only the service tells of "${body.event.type}"`);
    return { event: sendToWatchers(chat, channelOf(call), { ...body.event, userId }) };
  }),

  route('POST', '/channels/{type}/{id}/stop-watching', call => {
    if (call.connection) stopWatching(call.chat, channelOf(call), call.connection);
    return {};
  }),
];
