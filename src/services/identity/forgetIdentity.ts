import { identityStore } from './identityStore';

/** Removes the stored identity, even when the library can't be loaded. */
export const forgetIdentity = () => identityStore().clearAll();
