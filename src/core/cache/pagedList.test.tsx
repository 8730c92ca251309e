import { act, renderHook, waitFor } from '@testing-library/react-native';

import { reportNetwork } from '@tests/network';

import { ApiConfig } from './ApiConfig';
import { usePagedList } from './usePagedList';

const options = { pageSize: 2, itemsOf: (page: string[]) => page };

const render = (key: string, fetchPage: (index: number) => Promise<string[]>) =>
  renderHook(() => usePagedList(key, fetchPage, options), { wrapper: ApiConfig }).result;

test('loads pages until one isn’t full, and each of them once', async () => {
  const all = ['a', 'b', 'c'];
  const fetchPage = jest.fn(async (index: number) => all.slice(index * 2, index * 2 + 2));
  const result = render('letters', fetchPage);
  expect(result.current).toMatchObject({ loading: true, hasMore: true });
  await waitFor(() => expect(result.current.items).toEqual(['a', 'b']));

  act(() => {
    result.current.listProps.onEndReached();
    result.current.listProps.onEndReached();
  });
  expect(result.current.listProps.loadingMore).toBe(true);
  await waitFor(() => expect(result.current.items).toEqual(all));
  expect(result.current).toMatchObject({ hasMore: false, listProps: { loadingMore: false } });
  expect(fetchPage.mock.calls.filter(([index]) => index === 1)).toHaveLength(1);
  act(() => result.current.listProps.onEndReached());
  expect(fetchPage.mock.calls.some(([index]) => index === 2)).toBe(false);
});

test('ends with an empty first page, and keeps the loaded items if a later page fails', async () => {
  const empty = render('none', async () => []);
  await waitFor(() => expect(empty.current).toMatchObject({ items: [], hasMore: false }));

  const fetchPage = jest.fn(async (index: number) => (index ? ['c'] : ['a', 'b']));
  const result = render('broken', fetchPage);
  await waitFor(() => expect(result.current.items).toHaveLength(2));
  fetchPage.mockRejectedValue(new Error('offline'));
  act(() => result.current.listProps.onEndReached());
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current).toMatchObject({ items: ['a', 'b'], listProps: { loadingMore: true } });

  // The next attempt isn't up to the list, which may report its end at any time.
  fetchPage.mockClear();
  await act(async () => result.current.listProps.onEndReached());
  expect(fetchPage).not.toHaveBeenCalled();
  fetchPage.mockImplementation(async index => (index ? ['c'] : ['a', 'b']));
  act(() => reportNetwork(false));
  act(() => reportNetwork(true));
  await waitFor(() => expect(result.current.items).toEqual(['a', 'b', 'c']));
});

test('shows each item once after one was added at the top', async () => {
  let all = ['a', 'b', 'c', 'd'];
  const result = render('growing', async index => all.slice(index * 2, index * 2 + 2));
  await waitFor(() => expect(result.current.items).toHaveLength(2));
  act(() => result.current.onNextPage());
  await waitFor(() => expect(result.current.items).toEqual(all));
  all = ['new', ...all];
  act(() => result.current.onNextPage());
  await waitFor(() => expect(result.current.items).toEqual(all));
});

test('different lists in the same component each load their next page', async () => {
  const { result, rerender } = renderHook(
    ({ name }: { name: string }) =>
      usePagedList(name, async index => [`${index}a`, `${index}b`], options),
    { wrapper: ApiConfig, initialProps: { name: 'one' } },
  );
  const show = async (name: string) => {
    rerender({ name });
    await waitFor(() => expect(result.current).toMatchObject({ isValidating: false }));
  };
  const loadNext = async () => {
    act(() => result.current.onNextPage());
    await waitFor(() => expect(result.current.items).toHaveLength(4));
  };
  await show('one');
  await show('two');
  await show('one');
  await loadNext();
  await show('two');
  expect(result.current.listProps.loadingMore).toBe(false);
  await loadNext();

  rerender({ name: 'a new one' });
  await waitFor(() => expect(result.current.items).toEqual(['0a', '0b']));
});

test('a reopened list refetches only its first pages', async () => {
  const fetchPage = jest.fn(async (index: number) => [`${index}a`, `${index}b`]);
  const open = () =>
    renderHook(() => usePagedList('long', fetchPage, options), { wrapper: ApiConfig });
  const { result, unmount } = open();
  for (const length of [2, 4, 6, 8, 10]) {
    await waitFor(() => expect(result.current.items).toHaveLength(length));
    act(() => result.current.onNextPage());
  }
  await waitFor(() => expect(result.current.items).toHaveLength(12));
  unmount();
  fetchPage.mockClear();

  const again = open().result;
  expect(again.current.items).toHaveLength(6);
  await waitFor(() => expect(fetchPage).toHaveBeenCalled());
  await waitFor(() => expect(again.current.isValidating).toBe(false));
  expect(fetchPage.mock.calls).toEqual([[0], [1], [2]]);
});
