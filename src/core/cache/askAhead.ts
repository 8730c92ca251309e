import { preload } from 'swr';

import type { PrefetchDescriptor } from './cacheKeys';
import { getRequestCache } from './requestCache';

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
