import type { IncomingMessage } from 'node:http';

import { routeFinder } from '../http/findRoute';
import { readFile, readJson } from '../http/readBody';
import { channelRoutes } from './channels/channelRoutes';
import type { Chat } from './Chat';
import type { ChatRoute } from './ChatCall';
import { ChatError } from './ChatError';
import type { TokenClaims } from './chatToken';
import { peopleRoutes } from './connections/peopleRoutes';
import { messageRoutes, uploadRoutes } from './messages/messageRoutes';

const findRoute = routeFinder<ChatRoute>([
  ...peopleRoutes,
  ...channelRoutes,
  ...messageRoutes,
  ...uploadRoutes,
]);

/** A server of the app names the user for whom it acts in the request's body. */
function actorOf({ user_id }: TokenClaims, body: unknown, query: URLSearchParams): string {
  if (user_id) return user_id;
  const { message, reaction, event, ...own } = Object(body) as Record<string, { user_id?: string }>;
  const named = [own, message, reaction, event].find(part => part?.user_id) as
    { user_id: string } | undefined;
  return named?.user_id ?? query.get('user_id') ?? '';
}

async function readBody(request: IncomingMessage, route: ChatRoute): Promise<unknown> {
  if (route.takesFile) return readFile(request, 'file');
  const { success, data, error } = route.body.safeParse((await readJson(request)) ?? {});
  if (success) return data;
  const [issue] = error.issues;
  throw new ChatError('badInput', `${issue?.path.join('.')}: ${issue?.message}`);
}

interface Parts {
  chat: Chat;
  authenticate: (token: string | undefined, apiKey: string | null) => TokenClaims;
  change: <Result>(work: () => Result) => Result;
}

export async function answerChatRequest(
  { chat, authenticate, change }: Parts,
  request: IncomingMessage,
  { pathname, searchParams: query }: URL,
): Promise<object> {
  const claims = authenticate(request.headers.authorization, query.get('api_key'));
  const found = findRoute(request.method ?? 'GET', pathname);
  if (!found) throw new ChatError('notFound', `there is no ${request.method} ${pathname}`);
  const body = await readBody(request, found.route);
  const userId = actorOf(claims, body, query);
  const connection = chat.connections.find(query.get('connection_id'));
  return change(() =>
    found.route.answer({
      chat,
      userId,
      isServer: claims.server === true,
      parameters: found.parameters,
      query,
      body,
      connection: connection?.userId === userId ? connection : undefined,
      origin: `http://${request.headers.host}`,
    }),
  );
}
