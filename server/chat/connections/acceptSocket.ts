import type { IncomingMessage } from 'node:http';
import type { WebSocket } from 'ws';

import { unreadCounts } from '../channels/unread';
import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
import type { TokenClaims } from '../chatToken';
import { send, type Connection } from './Connections';
import { savePerson, setOnline } from './people';
import { stopWatching } from './watching';

/** Any code but the ordinary 1000, after which the client believes for a while to be connected. */
const REFUSED = 4001;

type Authenticate = (token: string | null, apiKey: string | null) => TokenClaims;

function enter(
  chat: Chat,
  socket: WebSocket,
  request: IncomingMessage,
  authenticate: Authenticate,
) {
  const { searchParams: query } = new URL(request.url ?? '/', 'http://local');
  const claims = authenticate(query.get('authorization'), query.get('api_key'));
  const { user_id, user_details } = JSON.parse(query.get('json') ?? '{}') as {
    user_id: string;
    user_details?: object;
  };
  if (claims.user_id !== user_id)
    throw new ChatError('badSignature', 'token belongs to another user');
  savePerson(chat, { ...user_details, id: user_id });
  return chat.connections.add(socket, user_id);
}

function leave(chat: Chat, connection: Connection) {
  chat.connections.remove(connection);
  if (!chat.connections.of(connection.userId).length) setOnline(chat, connection.userId, false);
  for (const cid of connection.watched) {
    const channel = chat.state.channels[cid];
    if (channel) stopWatching(chat, channel, connection);
  }
}

/** The first frame accepts the person or says why not; afterwards the client asks for signs of life. */
export function acceptSocket(
  chat: Chat,
  socket: WebSocket,
  request: IncomingMessage,
  { authenticate, onChange }: { authenticate: Authenticate; onChange: () => void },
) {
  let connection: Connection;
  try {
    connection = enter(chat, socket, request, authenticate);
  } catch (failure) {
    const error =
      failure instanceof ChatError ? failure : new ChatError('badInput', 'unreadable request');
    socket.send(JSON.stringify({ error }));
    socket.close(REFUSED, 'refused');
    return;
  }

  const { id, userId } = connection;
  setOnline(chat, userId, true);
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
      ...chat.state.people[userId],
      devices: [],
      mutes: [],
      channel_mutes: [],
      blocked_user_ids: [],
      ...unreadCounts(chat, userId),
    },
  });
  onChange();

  socket.on('message', data => {
    if (String(data).includes('health.check')) beat();
  });
  socket.on('close', () => {
    leave(chat, connection);
    onChange();
  });
}
