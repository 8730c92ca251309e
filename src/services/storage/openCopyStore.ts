import { AppState } from 'react-native';

import { copyStore, type CopyOptions, type CopyStore } from './copyStore';
import { openLargeStore } from './openLargeStore';

/**
 * A separate store for large amounts of data that can be fetched again, so that
 * there is always space for settings.
 */
export function openCopyStore(
  id: string,
  encryptionKey: string | undefined,
  options: CopyOptions,
): CopyStore {
  const store = copyStore(openLargeStore(id, encryptionKey, options.onFailure), options);
  AppState.addEventListener('change', state => {
    if (state !== 'active') store.keepOrder();
  });
  return store;
}
