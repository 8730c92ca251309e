import { logError } from '@/core/logging';
import { buildSettings } from '@/lib/config';
import { openEncryptedStore } from '@/services/storage';

import { createPersistentCache, type PersistentCache } from './persistentCache';

/** To be raised when cached answers change their form: what older versions kept is then dropped. */
const FORMAT = '1';

let requestCache: PersistentCache | undefined;

export const getRequestCache = () =>
  (requestCache ??= createPersistentCache(
    openEncryptedStore('twained-user-storage-v1', buildSettings.REQUEST_CACHE_KEY),
    FORMAT,
    error => logError(error, 'Could not keep or read a cached answer'),
  ));

/** For where there is no provider; screens use `useCacheClear`. */
export const clearRequestCache = () => getRequestCache().clear();
