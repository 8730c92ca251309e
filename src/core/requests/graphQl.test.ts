import { renderHook, waitFor } from '@testing-library/react-native';
import { createServer, type IncomingHttpHeaders } from 'node:http';
import { text } from 'node:stream/consumers';

import { GRAPH_CMS } from '@/lib/config';

import { listen, type RunningServer } from '../../../server/http/serve';
import { gqlQuery, RequestError, useQuery } from '.';

let received: { url?: string; headers: IncomingHttpHeaders; body: unknown }[] = [];
let answer: object | undefined = {};

let server: RunningServer;
const service = createServer(async (request, response) => {
  const { url, headers } = request;
  received.push({ url, headers, body: JSON.parse(await text(request)) });
  response
    .writeHead(answer ? 200 : 500, { 'content-type': 'application/json' })
    .end(JSON.stringify(answer));
});

beforeAll(async () => {
  server = await listen(service);
  Object.assign(GRAPH_CMS, { URL: `${server.url}/graphql`, TOKEN: 'token' });
});
afterAll(() => server.close());

test('sends queries to the content system with its own token', async () => {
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
  ['{ empty }', {}, { error: new Error('The reply has no data') }],
  [
    '{ failed }',
    undefined,
    { error: new RequestError('Request failed with status code 500', { status: 500 }) },
  ],
  ['{ wrong }', { errors: [{ message: 'No such field' }] }, { error: new Error('No such field') }],
])('%s stops loading with the right result', async (query, given, expected) => {
  answer = given;
  const { result } = renderHook(() => useQuery(query));
  expect(result.current.loading).toBe(true);
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current).toMatchObject(expected);
});
