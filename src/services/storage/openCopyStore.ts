import { AppState } from 'react-native';

import { copyStore, type CopyOptions, type CopyStore } from './copyStore';
import { openLargeStore } from './openLargeStore';

/** A store of its own for much that can be fetched again; settings find room beside it. */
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
