import { renderHook, waitFor } from '@testing-library/react-native';
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';

import { GRAPH_CMS } from '@/lib/config';

import { gqlQuery, useQuery } from '.';

let received: { url?: string; headers: IncomingHttpHeaders; body: unknown }[] = [];
let answer: object = {};

const server = createServer(async (request, response) => {
  const { url, headers } = request;
  received.push({ url, headers, body: JSON.parse(await text(request)) });
  response.writeHead(200, { 'content-type': 'application/json' }).end(JSON.stringify(answer));
});

beforeAll(async () => {
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  Object.assign(GRAPH_CMS, { URL: `http://127.0.0.1:${port}/graphql`, TOKEN: 'token' });
});
afterAll(() => {
  server.close();
  server.closeAllConnections();
});

test('a query goes to the content system alone, with its own token', async () => {
  answer = { data: { websites: [] } };
  expect(await gqlQuery('{ websites }')).toEqual({ data: answer });
  expect(received).toEqual([
    {
      url: '/graphql',
      headers: expect.objectContaining({ authorization: 'Bearer token' }),
      body: { query: '{ websites }', variables: {} },
    },
  ]);
  expect(received[0]!.headers).not.toHaveProperty('x-platform-os');
});

test.each([
  ['{ found }', { data: { html: 'Hi' } }, { data: { html: 'Hi' }, error: undefined }],
  ['{ wrong }', { errors: [{ message: 'No such field' }] }, { error: new Error('No such field') }],
])('%s ends its loading', async (query, given, expected) => {
  answer = given;
  const { result } = renderHook(() => useQuery(query));
  expect(result.current.loading).toBe(true);
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current).toMatchObject(expected);
});
