import { z } from 'zod';

import { removeMembers, unreadChannels, unreadCounts } from '../channels/channels';
import { checkServer, route, routeWithBody } from '../ChatCall';
import { ChatError } from '../ChatError';
import { send } from './Connections';
import { personView, savePerson } from './people';

export const Details = z.object({
  id: z.string().min(1),
  name: z.string().max(100).optional(),
  image: z.string().max(2000).optional(),
});

const CustomEvent = z.looseObject({ type: z.string().min(1) });

export const peopleRoutes = [
  routeWithBody(
    'POST',
    '/users',
    z.object({ users: z.record(z.string(), Details) }),
    ({ chat, userId, isServer, body }) => {
      const people = Object.values(body.users);
      if (!isServer && people.some(({ id }) => id !== userId))
        throw new ChatError('notAllowed', 'people change only what is said of themselves');
      people.forEach(details => savePerson(chat, details));
      return { users: Object.fromEntries(people.map(({ id }) => [id, personView(chat, id)])) };
    },
  ),

  /** Also revokes the person's tokens and closes their connections. */
  route('DELETE', '/users/{id}', call => {
    checkServer(call);
    const { chat, parameters } = call;
    const { id = '' } = parameters;
    for (const channel of chat.lists.channelsOf(id)) removeMembers(chat, channel, [id]);
    const at = chat.now();
    chat.state.people[id] = { id, created_at: at, updated_at: at, deleted_at: at };
    chat.afterChange(() => chat.connections.of(id).forEach(({ socket }) => socket.terminate()));
    return {};
  }),

  /** Sends a custom event to all connections of one person. It isn't stored. */
  routeWithBody('POST', '/users/{id}/event', z.object({ event: CustomEvent }), call => {
    checkServer(call);
    const { chat, parameters, body } = call;
    const event = { ...body.event, created_at: chat.now() };
    const connections = chat.connections.of(parameters.id ?? '');
    chat.afterChange(() => connections.forEach(connection => send(connection, event)));
    return {};
  }),

  route('GET', '/unread', ({ chat, userId }) => ({
    total_unread_count: unreadCounts(chat, userId).total_unread_count,
    total_unread_threads_count: 0,
    threads: [],
    channel_type: [],
    channels: unreadChannels(chat, userId),
  })),
];
