import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { BookmarksApi } from '@/core/api';
import type { ApiResult } from '@/core/requests';
import { AlertProvider } from '@/navigation/alerts';
import { ModalProvider } from '@/navigation/modals';
import { aQuiz } from '@tests/builders/conversations';
import { DataProviders } from '@tests/DataProviders';

import { useBookmark } from './useBookmark';
import { useBookmarkList } from './useBookmarkList';
import { useBookmarksCount } from './useBookmarksCount';

jest.mock('@/core/logging');

const Providers = ({ children }: PropsWithChildren) => (
  <DataProviders>
    <ModalProvider>
      <AlertProvider>{children}</AlertProvider>
    </ModalProvider>
  </DataProviders>
);

const saved = aQuiz({ id: 'saved', bookmarked: true });
const quiz = aQuiz({ id: 'new', bookmarked: false });

beforeEach(() => {
  jest.spyOn(BookmarksApi, 'count').mockResolvedValue({ data: { bookmarksCount: 1 } });
  const entry = { identity: { itemId: saved.id, itemType: 'quiz' as const }, item: saved };
  jest.spyOn(BookmarksApi, 'getBookmarks').mockResolvedValue({ data: [entry] });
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
    { wrapper: Providers },
  );
  const shown = () => [
    result.current.count,
    result.current.list.items?.filter(({ item }) => item.bookmarked).map(({ item }) => item.id),
  ];
  await waitFor(() => expect(shown()).toEqual([1, ['saved']]));

  act(() => void result.current.toggle({ item: quiz, itemType: 'quiz', bookmarked: false }));
  await waitFor(() => expect(shown()).toEqual([2, ['new', 'saved']]));
  await act(async () => answer(reply));
  await waitFor(() => expect(shown()).toEqual(after));
});
