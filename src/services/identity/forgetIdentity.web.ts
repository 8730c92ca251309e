import { identityStore } from './identityStore';

/** Removes the stored identity, even when the library can't be loaded. */
export function forgetIdentity() {
  identityStore().clearAll();
  Object.keys(window.localStorage)
    .filter(key => key.startsWith('firebase:authUser:'))
    .forEach(key => window.localStorage.removeItem(key));
}
