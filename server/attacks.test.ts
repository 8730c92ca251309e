import { request } from 'node:http';
import { WebSocket } from 'ws';

import { D0_QUIZ_ID } from '../src/lib/config/contentIds';
import { CHAT_KEYS, testServices } from './testing/testService';
import { couple, member, visitor } from './testing/visitor';

const running = testServices();

/** Sends the path unchanged; `fetch` would normalise it. */
const statusOf = (url: string, path: string, method = 'GET', body?: string, authorization = '') =>
  new Promise<number | undefined>((resolve, reject) => {
    const { port } = new URL(url);
    const headers = { authorization, 'content-type': 'application/json' };
    request({ port, path, method, headers }, answer => {
      answer.resume();
      resolve(answer.statusCode);
    })
      .on('error', reject)
      .end(body);
  });

const deep = '['.repeat(100_000) + ']'.repeat(100_000);

test('refuses malformed requests without an effect', async () => {
  const ann = await member(running.service, 'sense');
  const { data } = await ann.call<{ userToken: string }>('POST', '/chat/token');
  const bearer = `Bearer ${ann.token}`;
  const both = [running.service.url, running.chat.url].flatMap(url => [
    statusOf(url, '//'),
    statusOf(url, 'http://['),
    statusOf(url, '/%E0%A4%A'),
  ]);
  const statuses = await Promise.all([
    ...both,
    ...['null', '{"query":5}', deep].map(body =>
      statusOf(running.service.url, '/content', 'POST', body),
    ),
    ...['null', deep, `{"name":${deep}}`, '{"__proto__":{"name":"x"}}'].map(body =>
      statusOf(running.service.url, '/v1/profile', 'PATCH', body, bearer),
    ),
    ...['null', deep, '{"users":{"a":{"id":"__proto__","server":true}}}'].map(body =>
      statusOf(running.chat.url, '/users?api_key=local', 'POST', body, data.userToken),
    ),
  ]);
  expect(statuses.filter(status => !status || status < 400 || status >= 500)).toEqual([]);

  const socket = new WebSocket(running.chat.url.replace('http', 'ws'));
  socket.on('open', () => socket.send('x'.repeat(1_000_000)));
  await new Promise(resolve => socket.on('close', resolve));
  expect((await ann.profile()).name).toBe('sense');
});

test('refuses ids like `__proto__`', async () => {
  const { ann } = await couple(running.service);
  const id = '__proto__';
  const answers = await Promise.all([
    ann.call('DELETE', `/challenges/${id}`),
    ann.call('POST', '/tips/thank/', { exerciseId: id }),
    ann.call('POST', '/tips/thank/', { exerciseId: 'constructor' }),
    ann.call('PATCH', `/quiz/${D0_QUIZ_ID}/toString`, { score: 1 }),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([404, 400, 400, 404]);
  expect(Object.keys(Object.prototype)).toEqual([]);
});

describe('in the chat', () => {
  /** Calls the chat service as the person's own client would. */
  async function chatter(one: ReturnType<typeof visitor>) {
    const { data } = await one.call<{ userToken: string }>('POST', '/chat/token');
    return async (method: string, path: string, body?: object) => {
      const answer = await fetch(`${running.chat.url}${path}?api_key=${CHAT_KEYS.apiKey}`, {
        method,
        headers: { authorization: data.userToken, 'content-type': 'application/json' },
        body: body && JSON.stringify(body),
      });
      return { status: answer.status, data: (await answer.json()) as Record<string, unknown> };
    };
  }

  async function chattingCouple() {
    const { ann, ben } = await couple(running.service);
    const { data } = await ann.call<{ legacyChannelId: string }>('GET', '/chat/legacy-chat');
    const channel = `/channels/messaging/${data.legacyChannelId}`;
    return { ann, ben, channel, anns: await chatter(ann), bens: await chatter(ben) };
  }

  test('users can change only their own data, and only servers create channels', async () => {
    const { ann, ben, anns, channel } = await chattingCouple();
    const eve = await chatter(await member(running.service, 'eve'));
    const message = { message: { text: 'Hi' } };
    const statuses = [
      await eve('POST', '/users', { users: { x: { id: ben.userId, name: 'Eve' } } }),
      await eve('POST', '/channels/messaging/mine/query', { data: { members: [ben.userId] } }),
      await eve('POST', `${channel}/query`, { state: true }),
      await eve('POST', `${channel}/message`, message),
      await anns('POST', channel, { add_members: ['eve'] }),
      await anns('DELETE', channel),
      await anns('DELETE', `/users/${ben.userId}`),
      await anns('POST', `/users/${ben.userId}/event`, { event: { type: 'twained_x' } }),
      await anns('POST', `${channel}/event`, { event: { type: 'twained_x' } }),
      await anns('POST', `${channel}/event`, { event: { type: 'message.new' } }),
    ].map(({ status }) => status);
    expect(statuses).toEqual([403, 404, 403, 403, 403, 403, 403, 403, 403, 403]);
    expect((await ann.profile()).partnerName).toBe('Ben');
  });

  test('users can’t write or change messages of the service', async () => {
    const { bens, anns, channel } = await chattingCouple();
    const forged = { silent: true, type: 'system', related_notification: { type: 'x' }, data: {} };
    const sent = await bens('POST', `${channel}/message`, { message: { text: 'Hi', ...forged } });
    expect(sent.data.message).toMatchObject({ type: 'regular', silent: false });
    expect(sent.data.message).not.toHaveProperty('related_notification');
    const { id } = sent.data.message as { id: string };
    const changed = await bens('PUT', `/messages/${id}`, { set: { ...forged, text: 'Ho' } });
    expect(changed.data.message).toMatchObject({ text: 'Ho', silent: false });
    expect((await anns('PUT', `/messages/${id}`, { set: { text: 'Mine' } })).status).toBe(403);

    const { data } = await anns('POST', `${channel}/query`, { state: true });
    const [greeting] = data.messages as { id: string }[];
    expect((await anns('DELETE', `/messages/${greeting?.id}`)).status).toBe(403);
  });

  test('after unpairing, neither partner can read or write in their channels', async () => {
    const { ann, anns, bens, channel } = await chattingCouple();
    const quiz = await ann.call<{ channelId: string }>('GET', `/chat/quiz/${D0_QUIZ_ID}`);
    const sent = await anns('POST', `${channel}/message`, { message: { text: 'Hi' } });
    const { id } = sent.data.message as { id: string };
    await ann.call('DELETE', '/pairing', { reason: 'unknown' });
    for (const one of [anns, bens]) {
      const statuses = [
        await one('POST', `/channels/messaging/${quiz.data.channelId}/query`, {}),
        await one('POST', `${channel}/query`, {}),
        await one('POST', `${channel}/message`, { message: { text: 'Still here' } }),
        await one('GET', `/messages/${id}`),
        await one('POST', `/messages/${id}/reaction`, { reaction: { type: 'reaction_1' } }),
      ].map(({ status }) => status);
      expect(statuses).toEqual([403, 403, 403, 403, 403]);
      expect((await one('POST', '/channels', {})).data.channels).toEqual([]);
    }
  });

  test('a token is invalid after its account was deleted', async () => {
    const { ann, anns, bens, channel } = await chattingCouple();
    await ann.call('DELETE', '/authV2/account');
    expect((await anns('GET', '/unread')).status).toBe(403);
    expect((await bens('POST', `${channel}/query`, {})).status).toBe(404);
  });
});
