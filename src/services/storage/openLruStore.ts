import { AppState } from 'react-native';

import { createLruStore, type LruOptions, type LruStore } from './lruStore';
import { openLargeStore } from './openLargeStore';

/**
 * A separate store for large amounts of data that can be fetched again, so that
 * there is always space for settings.
 */
export function openLruStore(
  id: string,
  encryptionKey: string | undefined,
  options: LruOptions,
): LruStore {
  const store = createLruStore(openLargeStore(id, encryptionKey, options.onFailure), options);
  AppState.addEventListener('change', state => {
    if (state !== 'active') store.keepOrder();
  });
  return store;
}
