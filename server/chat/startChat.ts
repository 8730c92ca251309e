import { mkdtempSync, rmSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { WebSocketServer } from 'ws';

import { sendJson, serve, listen } from '../http/serve';
import { openStore } from '../storage/openStore';
import { answerChatRequest } from './answerChatRequest';
import { risingClock, type Chat, chatLists } from './Chat';
import { ChatError } from './ChatError';
import { readChatToken } from './chatToken';
import { acceptSocket } from './connections/acceptSocket';
import { Connections } from './connections/Connections';
import { UPLOADS_PATH } from './messages/messageRoutes';
import { uploadsIn } from './messages/uploads';
import { emptyChat, type ChatState } from './records';

interface ChatOptions {
  /** A free port unless given. */
  port?: number;
  apiKey: string;
  /** Signs the tokens. */
  secret: string;
  /** Folder for messages and uploads; without it they are lost when the service ends. */
  stateDir?: string;
}

/** Clients send only health checks over their socket. */
const MAX_FRAME = 16 * 1024;

/** A local replacement for the hosted chat service that works with its real client. */
export async function startChat({ port, apiKey, secret, stateDir }: ChatOptions) {
  const folder = stateDir ?? mkdtempSync(join(tmpdir(), 'chat-'));
  const store = await openStore<ChatState>(stateDir && join(stateDir, 'chat.mdb'), emptyChat());
  const { state } = store;
  const connections = new Connections();
  const uploads = uploadsIn(join(folder, 'chat-uploads'));

  let later: (() => void)[] = [];
  const chat: Chat = {
    state,
    lists: chatLists(state),
    connections,
    uploads,
    now: risingClock(),
    afterChange: work => void later.push(work),
  };

  const change = <Result>(work: () => Result): Result => {
    later = [];
    const result = store.change(work);
    later.forEach(next => next());
    return result;
  };

  const authenticate = (token: string | null | undefined, key: string | null) => {
    if (key !== apiKey) throw new ChatError('badApiKey', 'api_key not valid');
    const claims = readChatToken(secret, token);
    if (claims.user_id && state.people[claims.user_id]?.deleted_at)
      throw new ChatError('notAllowed', 'the person was deleted');
    return claims;
  };

  const parts = { chat, authenticate, change };

  const answer = async (request: IncomingMessage, response: ServerResponse, url: URL) => {
    // The client's first call only opens the connection in advance.
    if (url.pathname === '/hi') return sendJson(response, 200, {});
    if (url.pathname.startsWith(UPLOADS_PATH)) {
      const file = uploads.read(url.pathname.slice(UPLOADS_PATH.length));
      if (!file) return response.writeHead(404).end();
      response.writeHead(200, {
        'content-type': file.type,
        'x-content-type-options': 'nosniff',
      });
      return response.end(file.content);
    }
    try {
      const body = await answerChatRequest(parts, request, url);
      return sendJson(response, 200, { duration: '1ms', ...body });
    } catch (failure) {
      const error = ChatError.from(failure);
      return sendJson(response, error.status, error);
    }
  };

  const server = serve(answer);
  new WebSocketServer({ server, maxPayload: MAX_FRAME }).on('connection', (socket, request) =>
    acceptSocket(parts, socket, request),
  );
  const running = await listen(server, port);

  return {
    ...running,
    /** The messages of all channels, for tests. */
    messages: () => Object.values(state.messages).map(({ content }) => content),
    /** Cuts connections as a failing network would: all, or those of one person. */
    dropSockets: (userId?: string) =>
      (userId ? connections.of(userId) : connections.all()).forEach(({ socket }) =>
        socket.terminate(),
      ),
    async close() {
      connections.all().forEach(({ socket }) => socket.terminate());
      await running.close();
      store.close();
      if (!stateDir) rmSync(folder, { recursive: true, force: true });
    },
  };
}

export type RunningChat = Awaited<ReturnType<typeof startChat>>;
