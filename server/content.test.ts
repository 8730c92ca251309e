import { aQuiz } from '@tests/builders/conversations';
import { firstCall } from '@tests/builders/profile';

import type { BookmarkEntry } from '../contract/bookmarks';
import type { ChallengeRecord } from '../contract/challenges';
import type {
  CollectionReply,
  ExploreCategoriesReply,
  ExploreItemsReply,
  SearchReply,
} from '../contract/explore';
import type { CoupleGameRecord } from '../contract/games';
import type { ProfileRecord } from '../contract/profile';
import type { QuestionPackRecord } from '../contract/questions';
import type { QuizRecord } from '../contract/quizzes';
import { D0_COUPLE_GAME_ID, D0_QUIZ_ID } from '../src/lib/config/contentIds';
import collections from './content/collections/items.json';
import { challengeRecord } from './features/challenges';
import { testService } from './testing/testService';
import { couple, visitor } from './testing/visitor';

const service = testService();

type Visitor = ReturnType<typeof visitor>;

const read = async <T>(one: Visitor, path: string) => (await one.call<T>('GET', path)).data;

test('a quiz contains the partner’s scores only after both have answered', async () => {
  const { ann, ben } = await couple(service());
  const quizOf = (one: Visitor) => read<QuizRecord>(one, `/conversations/quiz/${D0_QUIZ_ID}`);
  const answer = async (one: Visitor, score: number) => {
    const { quizQuestions } = await quizOf(one);
    const responses = quizQuestions.map(({ id }) => ({ questionId: id, score }));
    return one.call('POST', '/quiz', { quizId: D0_QUIZ_ID, responses });
  };
  await answer(ben, 5);
  const locked = await quizOf(ann);
  expect(locked).toMatchObject({ partnerHappiness: 0, viewed: false });
  expect(Object.keys(locked).filter(name => /Satisfaction|ResponseDate/.test(name))).toEqual([]);
  expect(locked).not.toHaveProperty('userHappiness');
  expect(locked.quizQuestions[0]).not.toHaveProperty('partnerAnswer');

  await answer(ann, 4);
  const [first] = (await quizOf(ann)).quizQuestions;
  expect(first).toMatchObject({ userAnswer: 4, partnerAnswer: 5, area: 1 });
  await ann.call('PATCH', `/quiz/${D0_QUIZ_ID}/${first?.id}`, { score: 1 });
  expect((await quizOf(ben)).quizQuestions[0]).toMatchObject({
    partnerAnswer: 1,
    partnerAnswerEdited: true,
    area: 0,
  });
});

const GAME_PATH = `/coupleGames/${D0_COUPLE_GAME_ID}`;

/** Picks the same two options in all questions of a game: the person's own, and what they expect of their partner. */
async function play(one: Visitor, own: number, guess: number) {
  const { game } = await read<{ game: CoupleGameRecord }>(one, GAME_PATH);
  const answers = game.questions.map(({ id, options }) => ({
    questionId: id,
    correctOptionId: options[own]?.id,
    guessOptionIdForPartner: options[guess]?.id,
  }));
  return one.call<{ results: { coupleGame: CoupleGameRecord } }>('POST', GAME_PATH, { answers });
}

test('counts the right guesses of each partner in a game', async () => {
  const { ann, ben } = await couple(service());
  await play(ann, 0, 1);
  const { data } = await play(ben, 1, 2);
  const { questions, results } = data.results.coupleGame;
  expect(results).toMatchObject({ userScore: 0, partnerScore: 5, total: 5 });
  expect(results?.questionResults[0]?.user).toMatchObject({
    answerOptionPrompt: questions[0]?.options[2]?.text,
    correctAnswerOptionPrompt: questions[0]?.options[0]?.text,
  });
});

test('a restored bookmark has its former place', async () => {
  const { ann } = await couple(service());
  const { collection } = await read<CollectionReply>(ann, '/collections/firststeps');
  const ids = collection.items.filter(({ type }) => type === 'Tip').map(({ item }) => item.id);
  const change = (method: string, id?: string, end = '') =>
    ann.call(method, `/bookmarks/tip/${id}${end}`, { source: 'details' });
  const saved = async () =>
    (await read<BookmarkEntry[]>(ann, '/bookmarks')).map(({ identity }) => identity.itemId);
  for (const id of ids) await change('POST', id);
  expect(await saved()).toEqual([...ids].reverse());
  await change('DELETE', ids[1]);
  expect(await saved()).toEqual([ids[0]]);
  await change('POST', ids[1], '/undo');
  expect(await saved()).toEqual([...ids].reverse());
});

test('a challenge counts each conversation once', async () => {
  const { ann } = await couple(service());
  const challenge = () => read<ChallengeRecord>(ann, '/challenges/current');
  const { challengeId } = await challenge();
  await ann.call('POST', `/challenges/${challengeId}/join`);
  // Games count in every month, questions don't.
  for (const guess of [1, 2]) await play(ann, 0, guess);
  expect(await challenge()).toMatchObject({ status: 'joined', currentNumberOfConversations: 1 });
});

test('a challenge lasts for a month of the user’s own calendar, even when the clocks change', () => {
  const call = { ...firstCall(), day: '2027-03-30', timeZone: 'Europe/Berlin' };
  expect(challengeRecord(call)).toMatchObject({
    startsAt: '2027-02-28T23:00:00.000Z',
    endsAt: '2027-03-31T21:59:59.999Z',
  });
});

test('a search finds a quiz by its visible title', async () => {
  const { ann } = await couple(service());
  const { id, heading } = aQuiz();
  const path = `/explore/search/${encodeURIComponent(heading)}`;
  const { allItems } = (await read<SearchReply>(ann, path)).searchItemsResult;
  expect(allItems.map(({ item }) => item.id)).toContain(id);
});

test('each category has items, in pages', async () => {
  const { ann } = await couple(service());
  const { exploreCategories } = await read<ExploreCategoriesReply>(ann, '/explore/categories/');
  const { relationshipAreas, contentTypes, authors } = exploreCategories;
  const paths = [
    ...relationshipAreas!.relationshipAreas.map(({ id }) => `relationship-area/${id}`),
    ...contentTypes!.contentTypes.map(({ id }) => `content-type/${id}`),
    ...authors!.authors.map(({ id }) => `author/${id}`),
  ];
  for (const path of paths) {
    const { exploreItemsResult } = await read<ExploreItemsReply>(ann, `/explore/items/${path}`);
    expect(exploreItemsResult.allItems.length).toBeGreaterThan(0);
  }
  const last = '/explore/items/content-type/questions?pageIndex=3&allItems=true&pageSize=12';
  expect((await read<ExploreItemsReply>(ann, last)).exploreItemsResult.allItems).toHaveLength(4);
});

test('a collection contains all items that it lists', async () => {
  const { ann } = await couple(service());
  for (const { id, items } of collections) {
    const { collection } = await read<CollectionReply>(ann, `/collections/${id}`);
    expect(collection.items.map(({ item }) => item.id)).toEqual(items.map(item => item.id));
  }
});

test('both partners have the same dates', async () => {
  const { ann, ben } = await couple(service());
  const day = '2020-02-29T00:00:00.000Z';
  await ann.call('PUT', `/couples/startedDating/${day}`);
  const date = { title: 'Cat’s birthday', whenHappened: day, type: 'birthday', whose: 'other' };
  const { data: id } = await ben.call<string>('POST', '/couples/specialDates', date);
  await ann.call('POST', '/couples/specialDates', date);
  expect(await read<ProfileRecord>(ben, '/profile')).toMatchObject({
    startedDatingDate: day,
    startedDatingDateSetBy: ann.userId,
    specialDates: [{ id, setBy: ben.userId }],
  });
});

test('returns the requested legal page', async () => {
  const answer = await fetch(`${service().url}/content`, {
    method: 'POST',
    body: JSON.stringify({ query: '{ websites(first: 1) { privacyPolicy { html } } }' }),
  });
  expect(await answer.json()).toEqual({
    data: { websites: [{ privacyPolicy: { html: expect.stringContaining('<h1>') } }] },
  });
});

test('all pictures of the content exist, in both sizes', async () => {
  const { ann } = await couple(service());
  const paths = ['/profile/onboarding', '/today', '/questionPacks/', '/explore/categories/'];
  const answers = await Promise.all(paths.map(path => read(ann, path)));
  const addresses = new Set(JSON.stringify(answers).match(/http:[^"]+\/(bucket|resized)\/[^"]+/g));
  expect(addresses.size).toBeGreaterThan(30);
  for (const address of addresses)
    expect([address, (await fetch(address)).status]).toEqual([address, 200]);
});

test('a guided pack has a video, of which players can request parts', async () => {
  const { ann } = await couple(service());
  const { packs } = await read<{ packs: QuestionPackRecord[] }>(ann, '/questionPacks/');
  const guides = packs.flatMap(({ guide }) => guide ?? []);
  expect(guides).toHaveLength(2);
  for (const { videoUrl, screenshotUrl } of guides) {
    expect((await fetch(screenshotUrl)).status).toBe(200);
    const whole = await (await fetch(videoUrl)).arrayBuffer();
    const part = await fetch(videoUrl, { headers: { range: 'bytes=1000-' } });
    expect(part.status).toBe(206);
    // `toEqual` takes seconds for a video, in which the service closes the idle connection.
    const rest = Buffer.from(whole).subarray(1000);
    expect(Buffer.from(await part.arrayBuffer()).equals(rest)).toBe(true);
  }
});
