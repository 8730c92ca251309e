import { identityStore } from './identityStore';

/** Removes what is stored of whoever is signed in, also where the library can't be reached. */
export const forgetIdentity = () => identityStore().clearAll();
