import type { IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';

import { routeFinder } from '../http/findRoute';
import { channelRoutes } from './channels/channelRoutes';
import type { Chat } from './Chat';
import type { ChatCall, ChatRoute } from './ChatCall';
import { ChatError } from './ChatError';
import type { TokenClaims } from './chatToken';
import { peopleRoutes } from './connections/peopleRoutes';
import { messageRoutes } from './messages/messageRoutes';
import { uploadRoutes } from './messages/uploadRoutes';

const findRoute = routeFinder<ChatRoute>([
  ...peopleRoutes,
  ...channelRoutes,
  ...messageRoutes,
  ...uploadRoutes,
]);

async function readBody(request: IncomingMessage): Promise<Pick<ChatCall, 'body' | 'file'>> {
  const content = await buffer(request);
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/')) {
    const form = await new Response(content, { headers: { 'content-type': type } }).formData();
    // React Native's types, which hold in the whole project, know forms only as something to send.
    const file = (form as unknown as { get(name: string): unknown }).get('file');
    return { body: {}, file: file instanceof File ? file : undefined };
  }
  return { body: content.length ? JSON.parse(content.toString()) : {} };
}

/** A server of the app says in the body for whom it acts. */
function actorOf({ user_id }: TokenClaims, body: unknown, query: URLSearchParams): string {
  if (user_id) return user_id;
  const { message, reaction, event, ...own } = body as Record<string, { user_id?: string }>;
  const named = [own, message, reaction, event].find(part => part?.user_id) as
    { user_id: string } | undefined;
  return named?.user_id ?? query.get('user_id') ?? '';
}

export async function answerChatRequest(
  chat: Chat,
  request: IncomingMessage,
  { pathname, searchParams: query }: URL,
  authenticate: (token: string | undefined, apiKey: string | null) => TokenClaims,
): Promise<object> {
  const claims = authenticate(request.headers.authorization, query.get('api_key'));
  const found = findRoute(request.method ?? 'GET', pathname);
  if (!found) throw new ChatError('notFound', `there is no ${request.method} ${pathname}`);
  const { body, file } = await readBody(request);
  return found.route.answer({
    chat,
    userId: actorOf(claims, body, query),
    isServer: Boolean(claims.server),
    parameters: found.parameters,
    query,
    body,
    file,
    connection: chat.connections.find(query.get('connection_id')),
    origin: `http://${request.headers.host}`,
  });
}
