import { identityStore } from './identityStore';

/** Removes what is stored of whoever is signed in, also where the library can't be reached. */
export function forgetIdentity() {
  identityStore().clearAll();
  Object.keys(window.localStorage)
    .filter(key => key.startsWith('firebase:authUser:'))
    .forEach(key => window.localStorage.removeItem(key));
}
