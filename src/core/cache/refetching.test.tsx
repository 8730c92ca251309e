import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { useMemo, type ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { moveTo } from '@tests/appState';
import { reportNetwork } from '@tests/network';

import { ApiConfig, useApi, useApiImmutable, usePaginatedApi } from '.';
import { getRequestCache } from './requestCache';

const render = <T,>(hook: () => T, wrapper = ApiConfig) => renderHook(hook, { wrapper });

afterEach(() => {
  jest.useRealTimers();
  getRequestCache().clear();
});

/** A screen that the test can focus. */
function screen() {
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => true,
    addListener(_: 'focus', listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  return {
    focus: () => act(async () => listeners.forEach(listener => listener())),
    Screen({ children }: { children: ReactNode }) {
      const value = useMemo(() => navigation as never, []);
      return (
        <ApiConfig>
          <NavigationContext.Provider value={value}>{children}</NavigationContext.Provider>
        </ApiConfig>
      );
    },
  };
}

test('refetches when a screen regains the focus, unless its last focus was less than 10 seconds ago', async () => {
  jest.useFakeTimers();
  const fetcher = jest.fn(async () => 1);
  const { focus, Screen } = screen();
  render(() => useApi('/today', fetcher), Screen);
  await act(async () => jest.advanceTimersByTime(5_000));
  await focus();
  await act(async () => jest.advanceTimersByTime(7_000));
  await focus();
  expect(fetcher).toHaveBeenCalledTimes(1);
  await act(async () => jest.advanceTimersByTime(10_000));
  await focus();
  expect(fetcher).toHaveBeenCalledTimes(2);
});

test('refetches on a new day, once for all components with the same key', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-17T12:00') });
  const [one, list] = [jest.fn(async () => 1), jest.fn(async () => [1])];
  const pages = { hasMore: (previous: unknown) => previous === null, merge: () => 1 };
  render(() => [useApi('/day', one), useApi('/day', one), usePaginatedApi('/day', list, pages)]);
  await act(async () => jest.advanceTimersByTime(5_000));
  expect([one, list].map(fetcher => fetcher.mock.calls.length)).toEqual([1, 1]);
  jest.setSystemTime(new Date('2026-12-18T12:00'));
  moveTo('inactive', 'active');
  await act(async () => jest.advanceTimersByTime(1));
  expect([one, list].map(fetcher => fetcher.mock.calls.length)).toEqual([2, 2]);
});

test('refetches after 15 minutes in the background, and when the network is back', async () => {
  jest.useFakeTimers();
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  AppState.currentState = 'active';
  const report = (state: AppStateStatus) => listeners.forEach(listener => listener(state));
  const fetcher = jest.fn(async () => 1);
  render(() => useApi('/today', fetcher));
  const goAway = (ms: number) =>
    act(async () => {
      report('inactive');
      report('background');
      jest.advanceTimersByTime(ms);
      report('active');
      jest.advanceTimersByTime(1);
    });

  await goAway(15 * 60_000 - 1);
  expect(fetcher).toHaveBeenCalledTimes(1);
  await goAway(15 * 60_000);
  expect(fetcher).toHaveBeenCalledTimes(2);

  await act(async () => jest.advanceTimersByTime(3_000));
  await act(async () => {
    reportNetwork(false);
    jest.advanceTimersByTime(1);
  });
  expect(fetcher).toHaveBeenCalledTimes(2);
  await act(async () => {
    reportNetwork(true);
    jest.advanceTimersByTime(1);
  });
  expect(fetcher).toHaveBeenCalledTimes(3);
});

test('repeats a request that failed offline when the network is back, but a successful one never', async () => {
  jest.useFakeTimers();
  const fetcher = jest.fn(async () => 'id').mockRejectedValueOnce(new Error('offline'));
  const swrOptions = { shouldRetryOnError: false };
  const { result } = render(() => useApiImmutable('/channel', fetcher, swrOptions));
  const reconnect = () =>
    act(async () => {
      reportNetwork(false);
      reportNetwork(true);
      await jest.advanceTimersByTimeAsync(3_000);
    });
  await reconnect();
  expect(result.current.data).toBe('id');
  await reconnect();
  expect(fetcher).toHaveBeenCalledTimes(2);
});
