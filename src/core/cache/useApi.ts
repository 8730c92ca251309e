import { useCallback, useState } from 'react';
import useSWR, {
  unstable_serialize,
  type Fetcher,
  type Key,
  type KeyedMutator,
  type SWRConfiguration,
} from 'swr';

import type { ApiCacheKey } from './cacheKeys';
import { useRevalidateOnEvents, type RevalidationOptions } from './useRevalidateOnEvents';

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
