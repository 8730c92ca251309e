export { askAhead, clearRequestCache, readRequestCache } from './requestCache';
export { ApiConfig } from './ApiConfig';
export {
  holdsPages,
  unpaginateKey,
  unpaginateKeys,
  type ApiCacheKey,
  type PrefetchDescriptor,
} from './cacheKeys';
export {
  useApi,
  type ApiKey,
  type ApiOptions,
  type ApiState,
  useApiImmutable,
  DefaultOptions,
  useRevalidateOnEvents,
} from './useApi';
export {
  useApiCache,
  useCacheStoreListener,
  useGetFromApiCache,
  useApiMutate,
  useApiPreload,
  useCachedApi,
  useSeed,
} from './useApiCache';
export {
  useEditCache,
  useCacheClear,
  useCacheInvalidate,
  useCacheKeys,
  useFilterAndInvalidateCache,
} from './useWholeCache';
export { useMutatePaginatedApi, usePagedList, usePaginatedApi } from './usePagedList';
