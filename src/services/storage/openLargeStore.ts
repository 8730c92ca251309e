import type { LargeStore } from './keyValueStore';
import { openEncryptedStore } from './openEncryptedStore';

/** On phones every store is large and reads each value on demand. */
export const openLargeStore = (
  id: string,
  encryptionKey: string | undefined,
  _onFailure: (error: unknown) => void,
): LargeStore => openEncryptedStore(id, encryptionKey);
