import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { WebSocketServer } from 'ws';

import { allowAnyOrigin } from '../http/cors';
import { listen } from '../listen';
import { savedState } from '../savedState';
import { answerChatRequest } from './answerChatRequest';
import { risingClock, type Chat } from './Chat';
import { ChatError } from './ChatError';
import { readChatToken } from './chatToken';
import { acceptSocket } from './connections/acceptSocket';
import { Connections } from './connections/Connections';
import { UPLOADS_PATH } from './messages/uploadRoutes';
import { uploadsIn } from './messages/uploads';
import { emptyChat } from './records';

interface ChatOptions {
  /** A free one unless given. */
  port?: number;
  apiKey: string;
  /** Signs the tokens. */
  secret: string;
  /** Where messages and uploads are kept; without it they end with the service. */
  stateDir?: string;
}

const sendJson = (response: ServerResponse, status: number, body: object) => {
  response.writeHead(status, { 'content-type': 'application/json' });
  response.end(JSON.stringify(body));
};

const sendFailure = (response: ServerResponse, failure: unknown) => {
  if (!(failure instanceof ChatError)) console.error(failure);
  const error =
    failure instanceof ChatError ? failure : new ChatError('internal', 'The service failed');
  sendJson(response, error.status, error);
};

/** Stands in for the hosted chat service and speaks to its real client. */
export async function startChat({ port, apiKey, secret, stateDir }: ChatOptions) {
  const folder = stateDir ?? mkdtempSync(join(tmpdir(), 'chat-'));
  const saved = savedState(stateDir && join(stateDir, 'chat.json'), emptyChat);
  // Nobody is connected to a service that has just started.
  Object.values(saved.value.people).forEach(person => (person.online = false));
  const connections = new Connections();
  const uploads = uploadsIn(join(folder, 'chat-uploads'));
  const chat: Chat = { state: saved.value, connections, uploads, now: risingClock() };

  const authenticate = (token: string | null | undefined, key: string | null) => {
    if (key !== apiKey) throw new ChatError('badApiKey', 'api_key not valid');
    return readChatToken(secret, token);
  };

  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    if (allowAnyOrigin(request, response)) return;
    const url = new URL(request.url ?? '/', 'http://local');
    // The client's first call only warms the connection up.
    if (url.pathname === '/hi') return sendJson(response, 200, {});
    if (url.pathname.startsWith(UPLOADS_PATH)) {
      const content = uploads.read(url.pathname.slice(UPLOADS_PATH.length));
      return response.writeHead(content ? 200 : 404).end(content);
    }
    try {
      const body = await answerChatRequest(chat, request, url, authenticate);
      saved.save();
      sendJson(response, 200, { duration: '1ms', ...body });
    } catch (failure) {
      sendFailure(response, failure);
    }
  };

  const server = createServer((request, response) => void answer(request, response));
  new WebSocketServer({ server }).on('connection', (socket, request) =>
    acceptSocket(chat, socket, request, { authenticate, onChange: saved.save }),
  );
  const running = await listen(server, port);

  return {
    ...running,
    flush: saved.flush,
    /** Cuts connections as a failing network would; everybody's unless a person is named. */
    dropSockets: (userId?: string) =>
      (userId ? connections.of(userId) : connections.all()).forEach(({ socket }) =>
        socket.terminate(),
      ),
    async close() {
      connections.all().forEach(({ socket }) => socket.terminate());
      await running.close();
      saved.flush();
      if (!stateDir) rmSync(folder, { recursive: true, force: true });
    },
  };
}

export type RunningChat = Awaited<ReturnType<typeof startChat>>;
