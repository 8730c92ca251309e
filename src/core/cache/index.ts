export { askAhead } from './askAhead';
export { ApiConfig } from './ApiConfig';
export {
  holdsPages,
  unpaginateKey,
  unpaginateKeys,
  type ApiCacheKey,
  type PrefetchDescriptor,
} from './cacheKeys';
export { clearRequestCache, readRequestCache } from './requestCache';
export { useApi, type ApiKey, type ApiOptions, type ApiState } from './useApi';
export { useApiCache, useCacheStoreListener, useGetFromApiCache } from './useApiCache';
export { useApiImmutable } from './useApiImmutable';
export { useApiMutate, useApiPreload } from './useApiMutate';
export { useCachedApi } from './useCachedApi';
export { useEditCache } from './useEditCache';
export { useMutatePaginatedApi } from './useMutatePaginatedApi';
export { usePagedList } from './usePagedList';
export { usePaginatedApi } from './usePaginatedApi';
export { DefaultOptions, useRevalidateOnEvents } from './useRevalidateOnEvents';
export { useSeed } from './useSeed';
export {
  useCacheClear,
  useCacheInvalidate,
  useCacheKeys,
  useFilterAndInvalidateCache,
} from './useWholeCache';
