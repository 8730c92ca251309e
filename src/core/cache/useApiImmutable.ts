import type { Fetcher, Key, SWRConfiguration } from 'swr';
import useSWRImmutable from 'swr/immutable';

import type { ApiKey } from './useApi';

/** Fetches only what the cache doesn't hold yet, and never again by itself. */
export function useApiImmutable<T>(
  key: ApiKey,
  fetcher: Fetcher<T, Key>,
  swrOptions?: SWRConfiguration<T>,
) {
  const { data, error, isValidating } = useSWRImmutable<T, unknown>(key, fetcher, swrOptions);
  return { loading: !error && !data, isValidating, data, error };
}
