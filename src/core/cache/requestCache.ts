import { preload } from 'swr';

import { logError } from '@/core/logging';
import { buildSettings } from '@/lib/config';
import { openLruStore } from '@/services/storage';

import type { PrefetchDescriptor } from './cacheKeys';
import { createPersistentCache, type PersistentCache } from './persistentCache';

/** Increase it when the format of the cached replies changes. Replies in an older format are then deleted. */
const FORMAT = '1';

/** Enough for years of use, and few enough to be read quickly at the start. */
const MAX_REPLIES = 2000;

let requestCache: PersistentCache | undefined;

const onFailure = (error: unknown) => logError(error, 'Could not keep or read a cached reply');

function openRequestCache() {
  const store = openLruStore('twained-user-storage-v1', buildSettings.REQUEST_CACHE_KEY, {
    format: FORMAT,
    limit: MAX_REPLIES,
    onFailure,
  });
  return createPersistentCache(store, onFailure);
}

export const getRequestCache = () => (requestCache ??= openRequestCache());

/** Starts to read the stored replies. Resolves when the first screen can show them. */
export const readRequestCache = async () => getRequestCache().reading;

/** For code outside of `ApiConfig`. Components use `useCacheClear`. */
export const clearRequestCache = () => getRequestCache().clear();

/**
 * Requests data before the first render, unless it is cached already. The first component that needs the data uses
 * the same request.
 */
export async function prefetch<T>({ key, fetcher }: PrefetchDescriptor<T>) {
  const cache = getRequestCache();
  await cache.reading;
  if (cache.has(key)) return;
  const data = await preload(key, fetcher);
  if (!cache.has(key)) cache.set(key, { data });
}
