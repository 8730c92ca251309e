import type { IncomingMessage } from 'node:http';
import type { WebSocket } from 'ws';
import { z } from 'zod';

import { checkJson } from '../../http/checks';
import { unreadCounts } from '../channels/channels';
import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
import type { TokenClaims } from '../chatToken';
import { send, type Connection } from './Connections';
import { stopWatching } from './events';
import { personView, savePerson, sendPresenceEvent } from './people';
import { Details } from './peopleRoutes';

/** Any code but 1000: after that one the client believes for a while that it is still connected. */
const REFUSED = 4001;

interface Parts {
  chat: Chat;
  authenticate: (token: string | null, apiKey: string | null) => TokenClaims;
  change: (work: () => void) => void;
}

const Greeting = z.object({
  user_id: z.string(),
  user_details: Details.omit({ id: true }).optional(),
});

function readGreeting(text: string | null) {
  try {
    const greeting: unknown = JSON.parse(text ?? '');
    checkJson(greeting);
    return Greeting.parse(greeting);
  } catch {
    throw new ChatError('badInput', 'unreadable request');
  }
}

function enter(
  { chat, authenticate, change }: Parts,
  socket: WebSocket,
  request: IncomingMessage,
): Connection {
  const query = new URLSearchParams(request.url?.split('?')[1]);
  const claims = authenticate(query.get('authorization'), query.get('api_key'));
  const { user_id, user_details } = readGreeting(query.get('json'));
  if (claims.user_id !== user_id)
    throw new ChatError('badSignature', 'token belongs to another user');
  change(() => savePerson(chat, { ...user_details, id: user_id }));
  return chat.connections.add(socket, user_id);
}

function leave({ chat, change }: Parts, connection: Connection) {
  const { connections, state } = chat;
  connections.remove(connection);
  if (!connections.isOnline(connection.userId)) sendPresenceEvent(chat, connection.userId);
  change(() => {
    for (const cid of connection.watched) {
      const channel = state.channels[cid];
      if (channel) stopWatching(chat, channel, connection);
    }
  });
}

/** The first frame accepts or refuses the user; afterwards the client sends health checks. */
export function acceptSocket(parts: Parts, socket: WebSocket, request: IncomingMessage) {
  // A frame that breaks the protocol ends its connection, which is all that needs to happen.
  socket.on('error', () => undefined);
  let connection: Connection;
  try {
    connection = enter(parts, socket, request);
  } catch (failure) {
    socket.send(JSON.stringify({ error: ChatError.from(failure) }));
    socket.close(REFUSED, 'refused');
    return;
  }

  const { chat } = parts;
  const { id, userId } = connection;
  if (chat.connections.of(userId).length === 1) sendPresenceEvent(chat, userId);
  const beat = (extra?: object) =>
    send(connection, {
      type: 'health.check',
      connection_id: id,
      cid: '*',
      created_at: chat.now(),
      ...extra,
    });
  beat({
    me: {
      ...personView(chat, userId),
      devices: [],
      mutes: [],
      channel_mutes: [],
      blocked_user_ids: [],
      ...unreadCounts(chat, userId),
    },
  });

  socket.on('message', data => {
    if (String(data).includes('health.check')) beat();
  });
  socket.on('close', () => leave(parts, connection));
}
