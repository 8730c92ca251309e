import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import type { InjectedFaults } from '../faults/faults';
import { type Service, callOf } from './Call';
import { Refusal } from './checks';
import type { routeFinder } from './findRoute';
import { readFile, readJson } from './readBody';
import { EmptyAnswer, type Route } from './route';
import { Cut, sendJsonText } from './serve';

interface Parts {
  service: Service;
  faults: InjectedFaults;
  findRoute: ReturnType<typeof routeFinder<Route>>;
  /** Makes the change and stores it, whole or not at all. */
  change: <Result>(work: () => Result) => Result;
  /** Sends the requests to other services that the change has queued. */
  sendQueuedRequests: () => Promise<void>;
}

async function checkedBody(request: IncomingMessage, { body }: Route): Promise<unknown> {
  if (!body) return undefined;
  const { success, data, error } = body.safeParse(await readJson(request));
  if (success) return data;
  const [issue] = error.issues;
  throw new Refusal(400, `${issue?.path.join('.') || 'The request'}: ${issue?.message}`);
}

async function storedPicture(request: IncomingMessage, field: string, { pictures }: Service) {
  const { content } = await readFile(request, field);
  return pictures.add(content);
}

const asText = (answer: unknown, { method }: IncomingMessage) => {
  if (answer instanceof EmptyAnswer) return { status: answer.status, text: undefined };
  return { status: 200, text: method === 'HEAD' ? undefined : JSON.stringify(answer ?? {}) };
};

export async function answerRequest(
  { service, faults, findRoute, change, sendQueuedRequests }: Parts,
  request: IncomingMessage,
  response: ServerResponse,
  { path, query }: { path: string; query: URLSearchParams },
) {
  const method = request.method ?? 'GET';
  const found = findRoute(method, path);
  const identity = await service.accounts.identify(request.headers.authorization);

  const fault = faults.take({ method, paths: [path, found?.route.path], identity });
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault?.cut) throw new Cut();
  if (fault?.status) throw new Refusal(fault.status, 'This failure was injected');

  if (!found) throw new Refusal(404, `There is no ${method} ${path}`);
  const { route, parameters } = found;
  const picture = route.picture && (await storedPicture(request, route.picture, service));
  const body = picture || (await checkedBody(request, route));
  const now = faults.nowFor(identity);
  const unread = (await service.chat?.countUnread(identity.userId)) ?? {};
  const later: (() => void)[] = [];
  const afterReply = (work: () => void) => void later.push(work);

  const answer = () => {
    const call = callOf(service, { request, identity, parameters, query, now, unread, afterReply });
    // Serialise at once, as the records may change before the reply is sent.
    return asText(route.answer(call, body as never), request);
  };
  let reply: ReturnType<typeof answer>;
  try {
    reply = change(answer);
  } catch (failure) {
    if (picture) service.pictures.remove(picture);
    throw failure;
  }
  await sendQueuedRequests();

  if (fault?.loseReply) response.destroy();
  else sendJsonText(response, reply.status, reply.text);
  later.forEach(work => work());
}
