import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import type { FailureAnswer } from '../../contract/failure';
import type { OrderedFaults } from '../faults/faults';
import type { Service } from '../Service';
import { callOf } from './callOf';
import type { routeFinder } from './findRoute';
import { readBody } from './readBody';
import { Refusal } from './Refusal';
import { EmptyAnswer, type Route } from './route';

interface Parts {
  service: Service;
  faults: OrderedFaults;
  findRoute: ReturnType<typeof routeFinder<Route>>;
  /** Called after every request that may have changed the state. */
  save: () => void;
}

/** The connection ends without an answer, as when the network fails. */
class Cut extends Error {}

function send(response: ServerResponse, status: number, body?: unknown) {
  response.writeHead(status, { 'content-type': 'application/json' });
  response.end(body === undefined ? undefined : JSON.stringify(body));
}

function sendFailure(response: ServerResponse, failure: unknown) {
  if (failure instanceof Cut) {
    response.destroy();
  } else if (failure instanceof Refusal) {
    send(response, failure.status, { message: failure.message } satisfies FailureAnswer);
  } else {
    console.error(failure);
    send(response, 500, { message: 'The service failed' } satisfies FailureAnswer);
  }
}

async function work(parts: Parts, request: IncomingMessage, path: string, query: URLSearchParams) {
  const { service, faults, findRoute, save } = parts;
  const method = request.method ?? 'GET';
  const found = findRoute(method, path);
  const identity = await service.accounts.identify(request.headers.authorization);

  const fault = faults.take({ method, paths: [path, found?.route.path], identity });
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault?.cut) throw new Cut();
  if (fault?.status) throw new Refusal(fault.status, 'This failure was ordered');

  if (!found) throw new Refusal(404, `There is no ${method} ${path}`);
  const { route, parameters } = found;
  const body = await readBody(request, route);
  const now = faults.nowFor(identity);
  const call = callOf(service, { request, identity, parameters, query, now });
  const answer = await route.answer(call, body as never);
  if (method !== 'GET' && method !== 'HEAD') save();
  if (fault?.loseAnswer) throw new Cut();
  return answer;
}

export async function answerRequest(
  parts: Parts,
  request: IncomingMessage,
  response: ServerResponse,
  { path, query }: { path: string; query: URLSearchParams },
) {
  try {
    const answer = await work(parts, request, path, query);
    if (answer instanceof EmptyAnswer) send(response, answer.status);
    else send(response, 200, request.method === 'HEAD' ? undefined : (answer ?? {}));
  } catch (failure) {
    sendFailure(response, failure);
  }
}
