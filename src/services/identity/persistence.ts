import * as auth from 'firebase/auth';

import { identityStore } from './remembered';

interface AsyncStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

// Only the library's build for React Native has this function, but its types are those for browsers.
const { getReactNativePersistence } = auth as unknown as {
  getReactNativePersistence(storage: AsyncStorage): auth.Persistence;
};

/** Where the library stores the signed-in user. */
export const persistence = getReactNativePersistence({
  getItem: async key => identityStore().getString(key) ?? null,
  setItem: async (key, text) => identityStore().set(key, text),
  removeItem: async key => identityStore().remove(key),
});
