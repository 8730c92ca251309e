import { NavigationContext } from '@react-navigation/native';
import { useCallback, useState, useContext, useEffect, useRef } from 'react';
import useSWR, {
  unstable_serialize,
  type Fetcher,
  type Key,
  type KeyedMutator,
  type SWRConfiguration,
} from 'swr';

import { useOnDayChange, useOnRestart } from '@/core/hooks';
import { useEffectEvent } from '@/lib/hooks';

import type { ApiCacheKey } from './cacheKeys';
import { useGetFromApiCache, useOptimisticData } from './useApiCache';

/** With null, nothing is fetched or returned. */
export type ApiKey = ApiCacheKey | null | (() => ApiCacheKey | null);

type ApiOptions<T> = RevalidationOptions & {
  initialData?: T;
  revalidateOnMount?: boolean;
  swrOptions?: SWRConfiguration<T>;
};

export interface ApiState<T> {
  data: T | undefined;
  /** True while there is neither data nor an error. */
  loading: boolean;
  isValidating: boolean;
  error: unknown;
  /** Fetches again. With a value or an updater, it replaces the cached data. */
  refresh: KeyedMutator<T>;
  /** Replaces the cached data on all screens. */
  updateLocal: (value: T, revalidate?: boolean) => Promise<T | undefined>;
}

/** Returns the cached data at once and fetches it again. The fetcher has to throw if the request fails. */
export function useApi<T>(
  key: ApiKey,
  fetcher: Fetcher<T, Key>,
  { initialData, revalidateOnMount = true, swrOptions, ...revalidation }: ApiOptions<T> = {},
): ApiState<T> {
  const [initial] = useState(() => initialData);
  const options = { ...swrOptions, revalidateOnMount };
  const { data: reply, error, isValidating, mutate } = useSWR<T, unknown>(key, fetcher, options);
  const name = unstable_serialize(key);
  useRevalidateOnEvents(mutate, revalidation, name);

  const updateLocal = useCallback(
    (value: T, revalidate = false) => mutate(() => value, revalidate),
    [mutate],
  );
  const data = useOptimisticData(reply, name) || initial;
  const loading = !error && data === undefined;
  return { data, loading, isValidating, error, refresh: mutate, updateLocal };
}

/** Fetches only while nothing is cached. */
export function useApiImmutable<T>(
  key: ApiKey,
  fetcher: Fetcher<T, Key>,
  swrOptions?: SWRConfiguration<T>,
) {
  const name = unstable_serialize(key);
  const isCached = useGetFromApiCache()(name) !== undefined;
  const {
    data: reply,
    error,
    isValidating,
  } = useSWR<T, unknown>(key, fetcher, {
    ...swrOptions,
    revalidateIfStale: false,
    revalidateOnFocus: false,
    // Otherwise a request that failed offline would only be repeated after a growing delay.
    revalidateOnReconnect: !isCached,
  });
  const data = useOptimisticData(reply, name);
  return { loading: !error && !data, isValidating, data, error };
}

export const DefaultOptions = {
  /** When the screen regains focus. */
  revalidateOnFocus: true,
  revalidateOnReconnect: true,
  revalidateOnDayChange: true,
  /** Milliseconds that must have passed since the screen's previous focus. */
  focusThrottleInterval: 10_000,
};

type RevalidationOptions = Partial<typeof DefaultOptions>;

/** The keys that are already being fetched again because of the current event. */
const revalidated = new Set<string>();

/** If several components use the same key, an event fetches it only once. */
function oncePerEvent(key: string, revalidate: () => unknown) {
  if (revalidated.has(key)) return;
  revalidated.add(key);
  queueMicrotask(() => revalidated.delete(key));
  revalidate();
}

/**
 * Fetches again when the screen regains focus and when a new day begins. Components with the same `key` share one
 * request.
 */
export function useRevalidateOnEvents(
  revalidate: () => unknown,
  options: RevalidationOptions = DefaultOptions,
  key?: string,
) {
  const { revalidateOnFocus, revalidateOnDayChange, focusThrottleInterval } = {
    ...DefaultOptions,
    ...options,
  };
  // Undefined in providers, which are outside of the screens and have no focus.
  const screen = useContext(NavigationContext);
  const focusedAt = useRef(0);
  const refetch = () => (key ? oncePerEvent(key, revalidate) : revalidate());
  const onReturn = useEffectEvent(refetch);

  useEffect(() => {
    if (!screen) return undefined;
    const onFocus = () => {
      const now = Date.now();
      const isDue = focusedAt.current > 0 && now - focusedAt.current >= focusThrottleInterval;
      focusedAt.current = now;
      if (revalidateOnFocus && isDue) onReturn();
    };
    if (screen.isFocused()) onFocus();
    return screen.addListener('focus', onFocus);
  }, [screen, revalidate, revalidateOnFocus, focusThrottleInterval]);

  useOnDayChange(() => {
    if (revalidateOnDayChange) refetch();
  });
}

/**
 * Fetches again at every return to the app, as the user may have answered in another window or on another device.
 * Screens that aren't focused wait until they are.
 */
export function useRefetchOnReturn(refetch: () => unknown) {
  const screen = useContext(NavigationContext);
  useOnRestart(() => {
    if (!screen || screen.isFocused()) refetch();
  });
}
