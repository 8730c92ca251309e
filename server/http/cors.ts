import type { IncomingMessage, ServerResponse } from 'node:http';

/**
 * The browser build is served under another address than this service. Every page may call it: the
 * identity token is in a header, so no request carries somebody's rights unasked.
 */
export function allowAnyOrigin(request: IncomingMessage, response: ServerResponse) {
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
