import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ApiConfig, useApi, usePaginatedApi } from '@/core/cache';
import type { BookmarkEntry } from '@contract/bookmarks';
import { ItemType, TodayItemType, type CollectionItem, type TodayItem } from '@contract/content';
import { aPack, aQuestion, aQuiz } from '@tests/builders/conversations';

import { useFindItem, useReplaceItem } from './copies';
import { cacheKeys } from './items';

const question = aQuestion();
const entry: CollectionItem = { type: ItemType.dailyQuestion, item: question };
const lists = { allItems: [entry], answeredItems: [], unansweredItems: [entry] };
const collection = { id: 'c', title: '', total: 1, items: [entry] };
const feed: TodayItem[] = [
  { type: TodayItemType.Question, item: question },
  { type: TodayItemType.Collection, item: collection },
];
const asked = { identity: { id: question.id, type: 'question' }, item: question, messageCount: 4 };
const pack = aPack();
const packQuestion = pack.questions[0]!;
const favourites: BookmarkEntry[] = [
  { identity: { itemId: packQuestion.id, itemType: 'pack_question' }, item: packQuestion },
  { identity: { itemId: pack.id, itemType: 'question_pack' }, item: pack },
];

const usePages = <Page,>(key: string, page: Page) =>
  usePaginatedApi(key, async () => page, { hasMore: () => true, merge: pages => pages });

const render = <Held,>(useHeld: () => Held) =>
  renderHook(() => ({ held: useHeld(), replace: useReplaceItem(), find: useFindItem() }), {
    wrapper: ApiConfig,
  }).result;

const countOf = (text: string) => (value: { data?: unknown }) =>
  JSON.stringify(value.data).split(text).length - 1;

test('an update changes each cached copy once, on all pages of a list', async () => {
  const result = render(() => [
    useApi(cacheKeys.question(question.id), async () => question),
    useApi(cacheKeys.today, async () => feed),
    useApi(cacheKeys.collection('c'), async () => collection),
    useApi(`${cacheKeys.conversation(question.id)}us_key`, async () => asked),
    usePages(cacheKeys.exploreItems('author', '1', 'allItems'), lists),
  ]);
  const explore = () => result.current.held[4] as ReturnType<typeof usePages>;
  await waitFor(() => expect(explore().data).toHaveLength(1));
  await act(() => explore().onNextPage());
  await act(() => explore().onNextPage());
  const answer = (...texts: string[]) =>
    result.current.replace('question', {
      ...question,
      messages: texts.map(text => ({ text, fromUser: true, date: '' })),
    });
  await act(() => answer('Yes'));
  await act(() => answer('Yes', 'No'));
  expect(result.current.held.map(countOf('"Yes"'))).toEqual([1, 2, 1, 1, 6]);
  expect(result.current.held.map(countOf('"No"'))).toEqual([1, 2, 1, 1, 6]);
  expect(result.current.held[3]!.data).toMatchObject({ messageCount: 4 });
  // With each new page, only the first one is fetched again. The others come from the cache.
  await act(() => explore().onNextPage());
  expect(countOf('"Yes"')(explore())).toBe(4);
});

test('finds and updates a question of a pack both in its pack and on its own', async () => {
  const result = render(() => [
    useApi(cacheKeys.questionPacks, async () => [pack]),
    usePages(cacheKeys.bookmarks, favourites),
  ]);
  await waitFor(() => expect(result.current.held[1]!.data).toBeDefined());
  expect(result.current.find('pack_question', packQuestion.id)).toBe(packQuestion);
  await act(() => result.current.replace('pack_question', { ...packQuestion, bookmarked: true }));
  expect(result.current.held.map(countOf('"bookmarked":true'))).toEqual([1, 2]);
});

test('a running request isn’t discarded when another item is updated', async () => {
  let arrive: (value: typeof collection) => void = () => undefined;
  const result = render(() =>
    useApi(cacheKeys.collection('late'), () => new Promise(resolve => (arrive = resolve))),
  );
  await act(() => result.current.replace('quiz', aQuiz()));
  await act(async () => arrive(collection));
  expect(result.current.held.data).toEqual(collection);
});

test('an empty entry in a cached list does not stop the update of the others', async () => {
  const result = render(() =>
    useApi(cacheKeys.search('tea'), async () => ({ allItems: [null, entry] })),
  );
  await waitFor(() => expect(result.current.held.data).toBeDefined());
  await act(() => result.current.replace('question', { ...question, question: 'Tea?' }));
  expect(countOf('"Tea?"')(result.current.held)).toBe(1);
});
