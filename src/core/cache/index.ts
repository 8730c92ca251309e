export { prefetch, clearRequestCache, readRequestCache } from './requestCache';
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
  type ApiState,
  useApiImmutable,
  DefaultOptions,
  useRefetchOnReturn,
  useRevalidateOnEvents,
} from './useApi';
export {
  useApiCache,
  useCacheStoreListener,
  useGetFromApiCache,
  useApiMutate,
  useApiPreload,
  useCachedApi,
  useFetchIntoCache,
  useSeed,
} from './useApiCache';
export {
  useEditCache,
  useOptimisticUpdate,
  useCacheClear,
  useCacheInvalidate,
  useCacheKeys,
  useFilterAndInvalidateCache,
  useRefetchMounted,
} from './useWholeCache';
export {
  applyPendingUpdates,
  combineUpdates,
  onPendingUpdates,
  updateOptimistically,
  updateReply,
  type CacheUpdate,
  type Updater,
  useIsPending,
} from './optimisticUpdates';
export { useMutatePaginatedApi, usePagedList, usePaginatedApi } from './usePagedList';
