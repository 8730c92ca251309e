import { act, renderHook, waitFor } from '@testing-library/react-native';

import { BookmarksApi } from '@/core/api';
import { clearRequestCache, useApiMutate } from '@/core/cache';
import type { ApiResult } from '@/core/requests';
import { aQuiz } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';

import { useBookmark, useBookmarkList, useBookmarksCount, useUnbookmark } from '.';

jest.mock('@/core/logging');

const saved = aQuiz({ id: 'saved', bookmarked: true });
const quiz = aQuiz({ id: 'new', bookmarked: false });

/** What the service answers from now on. */
function serve(...items: (typeof quiz)[]) {
  const data = items.map(item => ({
    identity: { itemId: item.id, itemType: 'quiz' as const },
    item: { ...item, bookmarked: true },
  }));
  jest
    .spyOn(BookmarksApi, 'count')
    .mockImplementation(async () => ({ data: { bookmarksCount: items.length } }));
  jest.spyOn(BookmarksApi, 'getBookmarks').mockImplementation(async () => ({ data }));
}
beforeEach(async () => {
  // Otherwise the data of an earlier test would show before the first fetch begins.
  await clearRequestCache();
  serve(saved);
});

const render = () => {
  let answer: (reply: ApiResult) => void = () => undefined;
  jest
    .spyOn(BookmarksApi, 'bookmark')
    .mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
  const { result } = renderHook(
    () => ({
      list: useBookmarkList(),
      count: useBookmarksCount().count,
      toggle: useBookmark(),
      mutate: useApiMutate(),
    }),
    { wrapper: AlertingProviders },
  );
  const shown = () => [
    result.current.count,
    result.current.list.items?.filter(({ item }) => item.bookmarked).map(({ item }) => item.id),
  ];
  const add = () =>
    act(() => void result.current.toggle({ item: quiz, itemType: 'quiz', bookmarked: false }));
  return { result, shown, add, answer: (reply: ApiResult) => act(async () => answer(reply)) };
};

test.each<[string, ApiResult, [number, string[]]]>([
  ['refused', { error: 'refused', notFound: false }, [1, ['saved']]],
  ['accepted', { data: {} }, [2, ['new', 'saved']]],
])(
  'a new bookmark is counted and listed immediately, and the request is %s',
  async (_, reply, after) => {
    const { shown, add, answer } = render();
    await waitFor(() => expect(shown()).toEqual([1, ['saved']]));
    add();
    await waitFor(() => expect(shown()).toEqual([2, ['new', 'saved']]));
    if (!reply.error) serve(quiz, saved);
    await answer(reply);
    await waitFor(() => expect(shown()).toEqual(after));
  },
);

test('a new bookmark stays in the count and the list if both are refetched before the service has it', async () => {
  const { result, shown, add, answer } = render();
  await waitFor(() => expect(shown()).toEqual([1, ['saved']]));
  add();
  await waitFor(() => expect(shown()[0]).toBe(2));
  await act(() =>
    Promise.all([result.current.list.refresh(), result.current.mutate('bookmarks_count')]),
  );
  expect(shown()).toEqual([2, ['new', 'saved']]);
  serve(quiz, saved);
  const { calls } = jest.mocked(BookmarksApi.count).mock;
  const before = calls.length;
  await answer({ data: {} });
  await waitFor(() => expect(calls.length).toBeGreaterThan(before));
  expect(shown()).toEqual([2, ['new', 'saved']]);
});

test('after a bookmark was removed, the next page skips no item', async () => {
  let ids = Array.from({ length: 30 }, (_, index) => `quiz${index}`);
  const entryOf = (itemId: string) => ({
    identity: { itemId, itemType: 'quiz' as const },
    item: aQuiz({ id: itemId, bookmarked: true }),
  });
  jest.spyOn(BookmarksApi, 'getBookmarks').mockImplementation(async (page = 0, size = 12) => ({
    data: ids.slice(page * size, (page + 1) * size).map(entryOf),
  }));
  jest.spyOn(BookmarksApi, 'unbookmark').mockImplementation(async (_, id) => {
    ids = ids.filter(other => other !== id);
    return {};
  });
  const { result } = renderHook(() => ({ list: useBookmarkList(), unbookmark: useUnbookmark() }), {
    wrapper: AlertingProviders,
  });
  const shown = () =>
    result.current.list.items?.flatMap(({ item }) => (item.bookmarked ? [item.id] : []));
  await waitFor(() => expect(shown()).toHaveLength(12));
  act(() => result.current.list.onNextPage());
  await waitFor(() => expect(shown()).toHaveLength(24));
  await act(() => result.current.unbookmark('quiz20', 'quiz', 'bookmarks'));
  act(() => result.current.list.onNextPage());
  await waitFor(() => expect(shown()).toEqual(ids));
});
