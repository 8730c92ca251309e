import { createServer } from 'node:http';
import { text } from 'node:stream/consumers';

import { listen, type RunningServer } from '../../../server/http/serve';
import {
  ChatApi,
  ConversationsApi,
  CoupleGamesApi,
  ExploreApi,
  PairingApi,
  ProfileApi,
  QuestionPacksApi,
  QuestionsApi,
  RatingsApi,
  ShareApi,
  TopicsApi,
} from '.';
import { CrmApi } from './accountApis';

const received: string[] = [];
let server: RunningServer;
const service = createServer(async (request, response) => {
  const body = await text(request);
  received.push([request.method, request.url?.replace('/v1', ''), body].filter(Boolean).join(' '));
  response.end('{}');
});

beforeAll(async () => {
  server = await listen(service, Number(new URL(process.env.EXPO_PUBLIC_GCP_API).port));
});
afterAll(() => server.close());
beforeEach(() => received.splice(0));

test.each<[string, () => Promise<unknown>]>([
  ['POST /pairing {"pairingCode":"ABC-123"}', () => PairingApi.pair('ABC-123')],
  [
    'POST /pairing {"pairingCode":"ABC-123","mode":"link"}',
    () => PairingApi.pair('ABC-123', 'link'),
  ],
  ['DELETE /pairing {"reason":"wrong_person"}', () => PairingApi.unpair('wrong_person')],
  ['GET /explore/items/author/a1?pageIndex=0', () => ExploreApi.author('a1')],
  [
    'GET /explore/items/content-type/c1?pageIndex=2&answeredItems=true&pageSize=12',
    () => ExploreApi.contentType('c1', { pageSize: 12, items: 'answeredItems', pageIndex: 2 }),
  ],
  ['GET /conversations/latest?pageSize=15&pageIndex=0', () => ConversationsApi.getLatest(0, 15)],
  [
    'POST /conversation-ratings/ {"conversationId":"c1","rating":4,"categories":[]}',
    () => RatingsApi.set('c1', 4),
  ],
  ['GET /explore/search/caf%C3%A9%20%2F%3F%23%26', () => ExploreApi.search('café /?#&')],
  ['PATCH /questions/q1 {"viewed":true}', () => QuestionsApi.view('q1')],
  ['PATCH /questions/q1 {"viewed":true}', () => QuestionPacksApi.viewQuestion('q1')],
  [
    'HEAD /conversations/quiz/z1/ratings/bringsUsTogether',
    () => ConversationsApi.fetchRating('quiz', 'z1'),
  ],
  ['GET /topics/', () => TopicsApi.all()],
  ['GET /explore/categories/', () => ExploreApi.categories()],
  ['GET /questionPacks/', () => QuestionPacksApi.all()],
  ['GET /coupleGames', () => CoupleGamesApi.all()],
  [
    'GET /share/sticker-background/https%3A%2F%2Fx.org%2Fa%2520b.webp?imageSource=cms',
    () => ShareApi.backgroundImage(encodeURIComponent('https://x.org/a%20b.webp')),
  ],
])('%s', async (request, send) => {
  await send();
  expect(received).toEqual([request]);
});

test('refuses parameters that aren’t valid path segments, without sending a request', async () => {
  for (const part of ['', '.', '..']) {
    expect((await ProfileApi.getByPairingCode(part)).error).toEqual(expect.any(String));
    expect((await ChatApi.getChannelId('question', part)).error).toEqual(expect.any(String));
  }
  expect(received).toEqual([]);
});

test('sends the experiments in the background', async () => {
  expect(CrmApi.updateExperiments({ flag: 'on' })).toBeUndefined();
  expect(received).toEqual([]);
  while (!received.length) await new Promise(resolve => setTimeout(resolve, 5));
  expect(received).toEqual(['PUT /crm/experiments {"experiments":{"flag":"on"}}']);
});
