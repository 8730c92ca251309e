import { preload } from 'swr';

import { logError } from '@/core/logging';
import { buildSettings } from '@/lib/config';
import { openCopyStore } from '@/services/storage';

import type { PrefetchDescriptor } from './cacheKeys';
import { createPersistentCache, type PersistentCache } from './persistentCache';

/** To be raised when cached answers change their form: what older versions kept is then dropped. */
const FORMAT = '1';

/** Years of use stay below it, and so does the time that a start needs to read them. */
const MOST_ANSWERS = 2000;

let requestCache: PersistentCache | undefined;

const onFailure = (error: unknown) => logError(error, 'Could not keep or read a cached answer');

function openRequestCache() {
  const store = openCopyStore('twained-user-storage-v1', buildSettings.REQUEST_CACHE_KEY, {
    format: FORMAT,
    limit: MOST_ANSWERS,
    onFailure,
  });
  return createPersistentCache(store, onFailure);
}

export const getRequestCache = () => (requestCache ??= openRequestCache());

/** Begins to read what the last run kept, and settles when the first screen can show it. */
export const readRequestCache = async () => getRequestCache().reading;

/** For where there is no provider; screens use `useCacheClear`. */
export const clearRequestCache = () => getRequestCache().clear();

/**
 * For answers that the first drawing can have, unless an earlier run kept them: the first component that shows one
 * takes over the same request.
 */
export async function askAhead<T>({ key, fetcher }: PrefetchDescriptor<T>) {
  const cache = getRequestCache();
  await cache.reading;
  if (cache.has(key)) return;
  const data = await preload(key, fetcher);
  if (!cache.has(key)) cache.set(key, { data });
}
