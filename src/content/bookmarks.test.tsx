import { act, renderHook, waitFor } from '@testing-library/react-native';

import { BookmarksApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import type { ApiResult } from '@/core/requests';
import { aQuiz } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';

import { useBookmark, useBookmarkList, useBookmarksCount } from './bookmarks';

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
  // What an earlier test has left would show before the first fetch has even begun.
  await clearRequestCache();
  serve(saved);
});

test.each<[string, ApiResult, [number, string[]]]>([
  ['refused', { error: 'refused', notFound: false }, [1, ['saved']]],
  ['accepted', { data: {} }, [2, ['new', 'saved']]],
])('a new bookmark counts and is listed at once, also when %s', async (_, reply, after) => {
  let answer: (reply: ApiResult) => void = () => undefined;
  jest
    .spyOn(BookmarksApi, 'bookmark')
    .mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
  const { result } = renderHook(
    () => ({ list: useBookmarkList(), count: useBookmarksCount().count, toggle: useBookmark() }),
    { wrapper: AlertingProviders },
  );
  const shown = () => [
    result.current.count,
    result.current.list.items?.filter(({ item }) => item.bookmarked).map(({ item }) => item.id),
  ];
  await waitFor(() => expect(shown()).toEqual([1, ['saved']]));

  act(() => void result.current.toggle({ item: quiz, itemType: 'quiz', bookmarked: false }));
  await waitFor(() => expect(shown()).toEqual([2, ['new', 'saved']]));
  if (!reply.error) serve(quiz, saved);
  await act(async () => answer(reply));
  await waitFor(() => expect(shown()).toEqual(after));
});
