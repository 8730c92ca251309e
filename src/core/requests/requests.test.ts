import { createServer, type IncomingHttpHeaders } from 'node:http';

import { listen, type RunningServer } from '../../../server/http/serve';

interface Received {
  method: string;
  url: string;
  headers: IncomingHttpHeaders;
  body: string;
}
type Reply = { status: number; body?: unknown; type?: string } | 'cut the connection';

let server: RunningServer;
let received: Received[];
let reply: (request: Received) => Reply | Promise<Reply>;

const mockConfig = { API_URL: '', development: true };
jest.mock('@/lib/config', () => ({
  ...jest.requireActual('@/lib/config'),
  get API_URL() {
    return mockConfig.API_URL;
  },
  dev: () => mockConfig.development,
}));

beforeAll(async () => {
  const service = createServer(async (request, response) => {
    let body = '';
    for await (const part of request) body += part;
    const { method = '', url = '', headers } = request;
    received.push({ method, url, headers, body });
    const answer = await reply({ method, url, headers, body });
    if (answer === 'cut the connection') return request.socket.destroy();
    response.writeHead(answer.status, { 'content-type': answer.type ?? 'application/json' });
    return response.end(answer.body === undefined ? '' : JSON.stringify(answer.body));
  });
  server = await listen(service);
  mockConfig.API_URL = `${server.url}/v1`;
});
afterAll(() => server.close());

/** The requests of an app that has just started. */
function start({ development = true } = {}) {
  mockConfig.development = development;
  received = [];
  reply = () => ({ status: 200, body: {} });
  jest.resetModules();
  return jest.requireActual<typeof import('.')>('.');
}

const sent = () => received.map(({ method, url }) => `${method} ${url}`);

/** A service that accepts only one token, and a user whose stored token has expired. */
function expiredSession() {
  let token = 'old';
  const refreshes: string[] = [];
  reply = ({ headers }) =>
    headers.authorization === 'Bearer new'
      ? { status: 200, body: { fine: true } }
      : { status: 401 };
  const tokenSource = async (forceRefresh?: boolean) => {
    if (!forceRefresh) return token;
    refreshes.push(`after ${received.length} requests`);
    await new Promise(resolve => setTimeout(resolve, 50));
    return (token = 'new');
  };
  return { refreshes, tokenSource };
}

describe('a reply is converted to a result:', () => {
  test.each<[string, Reply, object]>([
    ['200', { status: 200, body: { name: 'Ada' } }, { data: { name: 'Ada' } }],
    ['204', { status: 204 }, {}],
    [
      '404',
      { status: 404, body: { message: 'Partner Profile missing' } },
      { notFound: true, status: 404, message: 'Partner Profile missing' },
    ],
    ['400', { status: 400 }, { notFound: false, status: 400 }],
    ['a web page', { status: 200, body: '<p>Sorry', type: 'text/html' }, { notFound: false }],
    ['a short text', { status: 200, body: 'OK', type: 'text/html' }, { data: 'OK' }],
    ['no reply', 'cut the connection', { notFound: false, status: undefined }],
  ])('%s', async (_, answer, expected) => {
    const { post } = start();
    reply = () => answer;
    const result = await post('/pairing');
    expect(result).toMatchObject(expected);
    expect(result.error === undefined).toBe(!('notFound' in expected));
  });
});

test('a read fails if its reply is a text instead of data', async () => {
  const { get } = start();
  reply = () => ({ status: 200, body: 'Back soon', type: 'text/html' });
  expect(await get('/profile')).toMatchObject({ error: 'The reply is a web page' });
});

test('retries requests after a lost reply, except those that could count twice', async () => {
  const { apiDelete, get, patch, post } = start();
  reply = () => (received.length < 3 ? 'cut the connection' : { status: 200, body: 'at last' });
  expect(await get('/today')).toEqual({ data: 'at last' });

  received = [];
  reply = () => ({ status: 503 });
  await Promise.all([
    post('/questions'),
    patch('/profile'),
    get('/crm', undefined, { retries: 0 }),
    apiDelete('/pairing'),
  ]);
  expect(sent().sort()).toEqual([
    'DELETE /v1/pairing',
    'DELETE /v1/pairing',
    'DELETE /v1/pairing',
    'GET /v1/crm',
    'PATCH /v1/profile',
    'PATCH /v1/profile',
    'PATCH /v1/profile',
    'POST /v1/questions',
  ]);
});

describe('an expired token', () => {
  test('is refreshed once for all refused requests, while new requests wait', async () => {
    const { get, post, setHeaderGenerator } = start();
    const { refreshes, tokenSource } = expiredSession();
    await setHeaderGenerator(tokenSource);

    const refused = [get('/today'), post('/questions', { message: 'Hi' })];
    while (refreshes.length === 0) await new Promise(resolve => setTimeout(resolve, 1));
    const late = get('/summary');

    expect(await Promise.all([...refused, late])).toEqual(Array(3).fill({ data: { fine: true } }));
    expect(refreshes).toHaveLength(1);
    expect(sent().filter(request => request.endsWith('/summary'))).toHaveLength(1);
    expect(sent()).toHaveLength(5);
    expect(received.filter(({ method }) => method === 'POST').map(({ body }) => body)).toEqual([
      '{"message":"Hi"}',
      '{"message":"Hi"}',
    ]);
  });

  test('fails after one retry if the service still refuses it, and is refreshed again next time', async () => {
    const { get, setHeaderGenerator } = start();
    const { refreshes, tokenSource } = expiredSession();
    reply = () => ({ status: 401 });
    await setHeaderGenerator(tokenSource);

    expect(await get('/today')).toMatchObject({ status: 401 });
    expect(refreshes).toEqual(['after 1 requests']);
    expect(await get('/today')).toMatchObject({ status: 401 });
    expect(refreshes).toEqual(['after 1 requests', 'after 3 requests']);
  });

  test('doesn’t let a request continue as another user', async () => {
    const { post, get, setHeaderGenerator } = start();
    const { store, ProfileActions } =
      jest.requireActual<typeof import('@/core/store')>('@/core/store');
    const signIn = (userId: string) =>
      store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload: { userId } });
    signIn('ann');
    const { tokenSource } = expiredSession();
    await setHeaderGenerator(async force => {
      if (force) signIn('eve');
      return tokenSource(force);
    });
    expect(await post('/questions', { message: 'Hi' })).toEqual({
      error: 'Another user has signed in',
      notFound: false,
    });
    expect(received).toHaveLength(1);

    reply = () => {
      signIn('ann');
      return { status: 200, body: 'of Eve' };
    };
    expect((await get('/profile')).data).toBeUndefined();
  });

  test('is refreshed after the retries, and each attempt is measured', async () => {
    const { get, path, setHeaderGenerator } = start({ development: false });
    const { tokenSource } = expiredSession();
    const usual = reply;
    reply = request => (received.length === 1 ? { status: 502 } : usual(request));
    await setHeaderGenerator(tokenSource);

    expect(await get(path('/profile/code/{code}', { code: 'A B' }))).toMatchObject({ data: {} });
    const { recordedCalls } =
      jest.requireActual<typeof import('@/services/recording')>('@/services/recording');
    const metrics = recordedCalls('performanceMetrics').map(({ inputs }) => inputs);
    const started = ['/profile/code/{code}', 'GET'];
    const stopped = (status: number) => [{ status, contentType: 'application/json' }];
    expect(metrics).toEqual([502, 401, 200].flatMap(status => [started, stopped(status)]));
  });
});

describe('the headers of a request', () => {
  const headersOf = async (prepare: (requests: typeof import('.')) => unknown) => {
    const requests = start();
    prepare(requests);
    await requests.get('/today');
    return received[0]!.headers;
  };

  test('describe only the device before the sign-in', async () => {
    const headers = await headersOf(() => undefined);
    expect(headers).toMatchObject({ accept: 'application/json', 'x-platform-os': 'ios' });
    expect(headers).not.toHaveProperty('authorization');
  });

  test('always have a token after the sign-in, and the day of a preview', async () => {
    const headers = await headersOf(({ setHeaderGenerator }) =>
      setHeaderGenerator(async () => null, 3),
    );
    expect(headers).toMatchObject({
      authorization: 'Bearer null',
      'x-timezone-offset': '-72',
      'x-twained-preview': '1',
    });
  });

  test('have the current time-zone offset', async () => {
    const { get, setHeaderGenerator } = start();
    await setHeaderGenerator(async () => 'token');
    const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset');
    for (const minutes of [-60, -120]) {
      offset.mockReturnValue(minutes);
      await get('/today');
    }
    offset.mockRestore();
    expect(received.map(({ headers }) => headers['x-timezone-offset'])).toEqual(['-1', '-2']);
  });

  test('have the language that the profile had at the start', async () => {
    const headers = await headersOf(({ setHeaderGenerator }) => {
      const { ProfileActions, store } =
        jest.requireActual<typeof import('@/core/store')>('@/core/store');
      const speak = (languageTag: 'de-DE' | 'fr-FR') =>
        store.dispatch({
          type: ProfileActions.UPDATE_PROFILE,
          payload: { locale: { languageTag } },
        });
      speak('de-DE');
      setHeaderGenerator(async () => 'token');
      speak('fr-FR');
    });
    expect(headers['accept-language']).toBe('de-DE');
  });
});

test.each([
  ['AB12-c_d~.', '/v1/profile/code/AB12-c_d~.'],
  ['../pairing?x=1', '/v1/profile/code/..%2Fpairing%3Fx%3D1'],
  ["it's (me)!*", '/v1/profile/code/it%27s%20%28me%29%21%2A'],
  ['..', undefined],
  ['.', undefined],
  ['', undefined],
])('encodes the path parameter "%s" as one segment, or sends nothing', async (code, url) => {
  const { get, path } = start();
  const result = await get(path('/profile/code/{code}', { code }));
  expect(received.map(request => request.url)).toEqual(url ? [url] : []);
  expect(result.error === undefined).toBe(url !== undefined);
});

test('sends the body of a DELETE request, and prefers parameters in the options', async () => {
  const { apiDelete, get } = start();
  await apiDelete('/bookmarks', { data: { source: 'today' } });
  await get('/share', { from: 'argument' }, { params: { from: 'options' } });
  expect(received[0]).toMatchObject({ method: 'DELETE', body: '{"source":"today"}' });
  expect(received[1]).toMatchObject({ url: '/v1/share?from=options' });
});
