import { NavigationContext } from '@react-navigation/native';
import { useCallback, useState, useContext, useEffect, useRef } from 'react';
import useSWR, {
  unstable_serialize,
  type Fetcher,
  type Key,
  type KeyedMutator,
  type SWRConfiguration,
} from 'swr';
import useSWRImmutable from 'swr/immutable';

import { useOnDayChange } from '@/core/hooks';
import { useEffectEvent } from '@/lib/hooks';

import type { ApiCacheKey } from './cacheKeys';

/** Null means that nothing is fetched or shown. */
export type ApiKey = ApiCacheKey | null | (() => ApiCacheKey | null);

export type ApiOptions<T> = RevalidationOptions & {
  initialData?: T;
  revalidateOnMount?: boolean;
  swrOptions?: SWRConfiguration<T>;
};

export interface ApiState<T> {
  data: T | undefined;
  /** Nothing to show yet, and no failure either. */
  loading: boolean;
  isValidating: boolean;
  error: unknown;
  /** Fetches again; with a value or an updater it replaces the cached value. */
  refresh: KeyedMutator<T>;
  /** Replaces the cached value on every screen that shows it. */
  updateLocal: (value: T, revalidate?: boolean) => Promise<T | undefined>;
}

/** The cached answer at once, a fresh one as soon as it has come. The fetcher throws to fail. */
export function useApi<T>(
  key: ApiKey,
  fetcher: Fetcher<T, Key>,
  { initialData, revalidateOnMount = true, swrOptions, ...revalidation }: ApiOptions<T> = {},
): ApiState<T> {
  const [initial] = useState(() => initialData);
  const options = { ...swrOptions, revalidateOnMount };
  const { data: cached, error, isValidating, mutate } = useSWR<T, unknown>(key, fetcher, options);
  useRevalidateOnEvents(mutate, revalidation, unstable_serialize(key));

  const updateLocal = useCallback(
    (value: T, revalidate = false) => mutate(() => value, revalidate),
    [mutate],
  );
  const data = cached || initial;
  const loading = !error && data === undefined;
  return { data, loading, isValidating, error, refresh: mutate, updateLocal };
}

/** Fetches only what the cache doesn't hold yet, and never again by itself. */
export function useApiImmutable<T>(
  key: ApiKey,
  fetcher: Fetcher<T, Key>,
  swrOptions?: SWRConfiguration<T>,
) {
  const { data, error, isValidating } = useSWRImmutable<T, unknown>(key, fetcher, swrOptions);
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

const answered = new Set<string>();

/** All who show the same answer hear of an event in one go, and one request serves them. */
function oncePerEvent(key: string, revalidate: () => unknown) {
  if (answered.has(key)) return;
  answered.add(key);
  queueMicrotask(() => answered.delete(key));
  revalidate();
}

/**
 * Fetches again when the screen comes back to the front and when a new day begins. Several that name
 * the same `key` do so together.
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
  // Providers stand outside of any screen; for them there is no focus.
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
