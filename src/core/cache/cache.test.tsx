import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  ApiConfig,
  unpaginateKey,
  unpaginateKeys,
  useApi,
  useApiMutate,
  useApiPreload,
  useCacheClear,
  useCachedApi,
  useCacheInvalidate,
  useCacheKeys,
  useCacheStoreListener,
  useEditCache,
  useMutatePaginatedApi,
  usePaginatedApi,
} from '.';
import { getRequestCache } from './requestCache';

const render = <T,>(hook: () => T) => renderHook(hook, { wrapper: ApiConfig });

afterEach(() => getRequestCache().clear());

describe('a cached reply', () => {
  test('is shown while it is being refetched, and kept if the request fails', async () => {
    const first = render(() => useApi('/today', async () => ['question']));
    expect(first.result.current).toMatchObject({ data: undefined, loading: true });
    await waitFor(() => expect(first.result.current.data).toEqual(['question']));
    first.unmount();

    const offline = async () => {
      throw 'Network Error';
    };
    const swrOptions = { shouldRetryOnError: false };
    const { result } = render(() => useApi('/today', offline, { swrOptions }));
    expect(result.current.data).toEqual(['question']);
    await waitFor(() => expect(result.current.error).toBe('Network Error'));
    expect(result.current).toMatchObject({ data: ['question'], loading: false });
  });

  test('counts as loading if it is null, unless there is initial data', async () => {
    const none = render(() => useApi('/none', async () => null));
    const list = render(() =>
      useApi<string[] | null>('/list', async () => null, { initialData: [] }),
    );
    for (const { result } of [none, list]) {
      await waitFor(() => expect(result.current.isValidating).toBe(false));
    }
    expect(none.result.current.loading).toBe(true);
    expect(list.result.current).toMatchObject({ data: [], loading: false });
  });

  test('is fetched on mount, whatever the options for SWR say', async () => {
    const fetcher = jest.fn(async () => 1);
    render(() => useApi('/a', fetcher, { revalidateOnMount: false }));
    const swrOptions = { revalidateOnMount: false };
    const { result } = render(() => useApi('/b', fetcher, { swrOptions }));
    await waitFor(() => expect(result.current.data).toBe(1));
    expect(fetcher.mock.calls).toEqual([['/b']]);
  });

  test('is updated in all components that use it', async () => {
    const { result } = render(() => ({
      api: useApi('/count', async () => 1),
      mirror: useCachedApi('/count'),
      mutate: useApiMutate(),
      preload: useApiPreload(),
    }));
    expect(result.current.mirror).toBeNull();
    await waitFor(() => expect(result.current.mirror).toBe(1));
    await act(() => result.current.api.updateLocal(5));
    expect([result.current.api.data, result.current.mirror]).toEqual([5, 5]);
    await act(() => result.current.mutate('/count', (count?: number) => count! + 1, false));
    expect([result.current.api.data, result.current.mirror]).toEqual([6, 6]);

    await act(async () => result.current.preload('/later', async () => 'there'));
    expect(getRequestCache().get('/later')?.data).toBe('there');
    await act(async () =>
      result.current.preload('/later', async () => {
        throw new Error('no answer');
      }),
    );
    expect(getRequestCache().get('/later')?.data).toBe('there');
  });

  test('is dropped if another user has signed in since the request', async () => {
    let answer: (text: string) => void = () => undefined;
    const fetcher = () => new Promise<string>(resolve => (answer = resolve));
    const { result } = render(() => ({ api: useApi('/me', fetcher), clear: useCacheClear() }));
    const answerBefore = answer;
    act(() => result.current.clear({ revalidate: true }));
    await act(async () => answerBefore('Ada'));
    expect(result.current.api.data).toBeUndefined();
    await act(async () => answer('Ben'));
    expect(result.current.api.data).toBe('Ben');
  });
});

test('invalidating the cache drops the replies of running requests', async () => {
  let answer: (text: string) => void = () => undefined;
  const fetcher = jest.fn(() => new Promise<string>(resolve => (answer = resolve)));
  const { result } = render(() => ({
    api: useApi('/today', fetcher),
    invalidate: useCacheInvalidate(),
    list: useCacheKeys(),
  }));
  await act(async () => answer('alone'));
  act(() => void result.current.api.refresh());
  await act(() => result.current.invalidate());
  await act(async () => answer('still alone'));
  expect(result.current.api.data).toBe('alone');
  expect(result.current.list()).toEqual(['/today']);
});

test('requests a dropped reply again', async () => {
  const answers: ((text: string) => void)[] = [];
  const fetcher = () => new Promise<string>(resolve => answers.push(resolve));
  const { result } = render(() => ({
    api: useApi('/loading', fetcher),
    invalidate: useCacheInvalidate(),
  }));
  await act(() => result.current.invalidate());
  await act(async () => answers[0]?.('alone'));
  expect(result.current.api.data).toBeUndefined();
  await act(async () => answers[1]?.('paired'));
  expect(result.current.api.data).toBe('paired');
});

test('notifies listeners of all entries whose key contains theirs', () => {
  const onChange = jest.fn();
  const { unmount } = render(() => useCacheStoreListener('/profile', onChange));
  const cache = getRequestCache();
  cache.set('/profile/interests', { data: 1 });
  cache.set('/today', { data: 1 });
  cache.delete('/profile/interests');
  expect(onChange).toHaveBeenCalledTimes(2);
  unmount();
  cache.set('/profile', { data: 1 });
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('also updates replies that are still being read from the device', async () => {
  const cache = getRequestCache();
  let finish = () => {};
  jest
    .spyOn(cache, 'reading', 'get')
    .mockReturnValue(new Promise<void>(resolve => (finish = resolve)));
  cache.set('/a', { data: 1 });
  const { result } = render(() => useEditCache());
  await act(() =>
    result.current(
      () => true,
      (value: number) => value + 1,
    ),
  );
  cache.set('/b', { data: 5 });
  await act(async () => finish());
  expect([cache.get('/a')?.data, cache.get('/b')?.data]).toEqual([2, 6]);
});

describe('a paged list', () => {
  const KEY = 'latest_conversations_key';
  const usePages = (fetcher: (page: number, key: string) => Promise<string[]>) => ({
    list: usePaginatedApi(KEY, fetcher, {
      hasMore: previous => previous === null || previous.length === 2,
      merge: pages => pages.flat(),
    }),
    mutate: useMutatePaginatedApi(),
    keys: useCacheKeys(),
  });
  const pages = [['a', 'b'], ['c']];

  test('loads pages until one isn’t full, and is complete after a restart', async () => {
    const fetcher = jest.fn(async (page: number) => pages[page]!);
    const first = render(() => usePages(fetcher));
    expect(first.result.current.list.loading).toBe(true);
    await waitFor(() => expect(first.result.current.list.data).toEqual(['a', 'b']));
    await act(() => first.result.current.list.onNextPage());
    await act(() => first.result.current.list.onNextPage());
    expect(first.result.current.list.data).toEqual(['a', 'b', 'c']);
    expect(new Set(fetcher.mock.calls.map(([page]) => page))).toEqual(new Set([0, 1]));
    expect(unpaginateKeys(first.result.current.keys())).toEqual([KEY]);
    first.unmount();

    const again = render(() => usePages(() => new Promise(() => undefined)));
    expect(again.result.current.list.data).toEqual(['a', 'b', 'c']);
    await waitFor(() => expect(again.result.current.list.loadingPage).toBe(true));
  });

  test('is updated as a whole', async () => {
    const { result } = render(() => usePages(async page => pages[page]!));
    await waitFor(() => expect(result.current.list.data).toEqual(['a', 'b']));
    const updater = jest.fn((list?: string[][]) => list?.map(page => page.map(id => id + '!')));
    await act(() => result.current.mutate(KEY, updater, false));
    expect(updater.mock.calls).toEqual([[[['a', 'b']]], [undefined]]);
    expect(result.current.list.data).toEqual(['a!', 'b!']);
  });

  test.each([
    ['@0,"latest_conversations_key",', 'latest_conversations_key'],
    ['/profile', '/profile'],
    ['@home', '@home'],
  ])('the key %s belongs to %s', (key, list) => expect(unpaginateKey(key)).toBe(list));
});
