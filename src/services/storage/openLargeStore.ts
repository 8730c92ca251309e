import type { LargeStore } from './keyValueStore';
import { openEncryptedStore } from './openEncryptedStore';

/** Phones have room in every store, and read each text when it is asked for. */
export const openLargeStore = (
  id: string,
  encryptionKey: string | undefined,
  _onFailure: (error: unknown) => void,
): LargeStore => openEncryptedStore(id, encryptionKey);
