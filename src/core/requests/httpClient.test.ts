import { createServer, type ServerResponse } from 'node:http';

import { listen, type RunningServer } from '../../../server/http/serve';
import { sendHttp } from './httpClient';

let answer: (response: ServerResponse) => unknown;
let server: RunningServer;

beforeAll(async () => {
  server = await listen(createServer((_, response) => answer(response)));
});
afterAll(() => server.close());

const send = () =>
  sendHttp(server.url, {
    method: 'GET',
    headers: {},
    params: { name: 'Ann & Ben', page: 0, filter: undefined },
    timeout: 500,
  });

test('returns what the service has sent, even if it isn’t JSON', async () => {
  answer = response => response.end(response.req.url);
  expect(await send()).toMatchObject({ status: 200, data: '/?name=Ann%20%26%20Ben&page=0' });
});

test('leaves out the fields that the service has sent as null', async () => {
  answer = response => response.end('{"name":"Ann","topics":null,"userInfo":{"aboutYou":null}}');
  expect((await send()).data).toEqual({ name: 'Ann', userInfo: {} });
});

test.each<[string, typeof answer, object]>([
  [
    'an error page',
    response => response.writeHead(502, { 'content-type': 'text/html' }).end('<h1>Sorry</h1>'),
    {
      message: 'Request failed with status code 502',
      code: 'ERR_BAD_RESPONSE',
      reply: { status: 502, contentType: 'text/html', data: '<h1>Sorry</h1>' },
    },
  ],
  [
    'a refusal',
    response => response.writeHead(404).end('{"message":"Unknown"}'),
    {
      message: 'Request failed with status code 404',
      code: 'ERR_BAD_REQUEST',
      reply: { status: 404, data: { message: 'Unknown' } },
    },
  ],
  [
    'a lost connection in the middle of the reply',
    response =>
      response.writeHead(200, { 'content-length': 2 }).write('{', () => response.destroy()),
    { message: 'Network Error', code: 'ERR_NETWORK', reply: undefined },
  ],
  [
    'a reply that never ends',
    response => response.write('{'),
    { message: 'timeout of 500ms exceeded', code: 'ECONNABORTED', reply: undefined },
  ],
])('explains %s', async (_, given, expected) => {
  answer = given;
  await expect(send()).rejects.toMatchObject(expected);
});
