import { buildSettings } from '@/lib/config';

import { openEncryptedStore, type KeyValueStore } from '../storage';

let store: KeyValueStore | undefined;

/** A store of its own, since an identity outlives the reset of the app's other ones. */
export const identityStore = () =>
  (store ??= openEncryptedStore('twained-identity-storage', buildSettings.IDENTITY_STORE_KEY));
