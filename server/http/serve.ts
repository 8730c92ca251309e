import { createServer, type IncomingMessage, type ServerResponse, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';

import type { FailureReply } from '../../contract/failure';
import { Refusal } from './checks';

/**
 * The browser build is served under another address than this service. Every page may call it: the identity
 * token is in a header, which browsers never add by themselves.
 */
function allowAnyOrigin(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  if (request.method !== 'OPTIONS') return false;
  const asked = request.headers['access-control-request-headers'];
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, HEAD, POST, PATCH, PUT, DELETE',
    ...(asked && { 'Access-Control-Allow-Headers': asked }),
    'Access-Control-Max-Age': '7200',
  });
  response.end();
  return true;
}

/** Throw it to close the connection without a reply, as when the network fails. */
export class Cut extends Error {}

/** Smaller texts fit into one packet anyway. */
const WORTH_COMPRESSING = 1400;

/** Sends a text that is JSON, compressed where that saves time on a slow line. */
export function sendJsonText(response: ServerResponse, status: number, text = '') {
  const isCompressed =
    text.length > WORTH_COMPRESSING && /gzip/.test(`${response.req.headers['accept-encoding']}`);
  response.writeHead(status, {
    'content-type': 'application/json',
    // Otherwise devices keep a copy, which the sign-out doesn't delete.
    'cache-control': 'no-store',
    ...(isCompressed && { 'content-encoding': 'gzip' }),
  });
  response.end(isCompressed ? gzipSync(text) : text);
}

export const sendJson = (response: ServerResponse, status: number, body?: unknown) =>
  sendJsonText(response, status, JSON.stringify(body));

function sendFailure(response: ServerResponse, failure: unknown) {
  // A browser that closes or reloads the app ends its requests, which is no failure of the service.
  const isAborted = response.destroyed;
  if (failure instanceof Cut || response.headersSent || isAborted) {
    response.destroy();
  } else if (failure instanceof Refusal) {
    sendJson(response, failure.status, { message: failure.message } satisfies FailureReply);
  } else {
    console.error(failure);
    sendJson(response, 500, { message: 'The service failed' } satisfies FailureReply);
  }
}

function addressOf({ url = '/' }: IncomingMessage): URL {
  try {
    return new URL(`http://local${url}`);
  } catch {
    throw new Refusal(400, 'The address makes no sense');
  }
}

type Answer = (request: IncomingMessage, response: ServerResponse, address: URL) => unknown;

/** A failure ends only the request that caused it. */
export const serve = (answer: Answer) =>
  createServer((request, response) => {
    const work = async () => {
      if (!allowAnyOrigin(request, response)) await answer(request, response, addressOf(request));
    };
    work().catch(failure => sendFailure(response, failure));
  });

export interface RunningServer {
  port: number;
  url: string;
  close(): Promise<void>;
}

/** Port 0 takes a free one. Only this machine can reach the server. */
export async function listen(server: Server, port = 0): Promise<RunningServer> {
  // Tests fail on connections that were kept open: the next server may get the same port, and a busy one
  // closes idle connections before it reads the requests that have come in meanwhile.
  if (process.env.NODE_ENV === 'test') server.maxRequestsPerSocket = 1;
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const address = server.address() as AddressInfo;
  return {
    port: address.port,
    url: `http://127.0.0.1:${address.port}`,
    close: () =>
      new Promise(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
