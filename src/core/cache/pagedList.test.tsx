import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ApiConfig } from './ApiConfig';
import { usePagedList } from './usePagedList';

const options = { pageSize: 2, itemsOf: (page: string[]) => page };

const render = (key: string, fetchPage: (index: number) => Promise<string[]>) =>
  renderHook(() => usePagedList(key, fetchPage, options), { wrapper: ApiConfig }).result;

test('pages follow until one is not full, and no page is asked for twice', async () => {
  const all = ['a', 'b', 'c'];
  const fetchPage = jest.fn(async (index: number) => all.slice(index * 2, index * 2 + 2));
  const result = render('letters', fetchPage);
  expect(result.current).toMatchObject({ isLoading: true, hasMore: true });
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

test('an empty first page ends the list; a failed later one keeps what is there', async () => {
  const empty = render('none', async () => []);
  await waitFor(() => expect(empty.current).toMatchObject({ items: [], hasMore: false }));

  const fetchPage = async (index: number) => {
    if (index) throw new Error('offline');
    return ['a', 'b'];
  };
  const result = render('broken', fetchPage);
  await waitFor(() => expect(result.current.items).toHaveLength(2));
  act(() => result.current.listProps.onEndReached());
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current).toMatchObject({ items: ['a', 'b'], listProps: { loadingMore: false } });
});
