import { logError } from '@/core/logging';
import { identityService } from '@/services/identity';

import { isNetworkFailure } from './identityErrors';

/** Whether a user is signed in, anonymous or not. */
export const isAuthenticated = () => identityService.getCurrent() !== null;

/** Whether the user who is signed in has an account to sign in with again. */
export const hasAccount = () => identityService.getCurrent()?.isAnonymous === false;

/** Signs in with e-mail and password, not through another provider. */
export const getIsEmailUser = () => identityService.getCurrent()?.providerIds[0] === 'password';

export const getCurrentEmail = () => identityService.getCurrent()?.email ?? undefined;

/** Read at each render; a change alone draws nothing anew. */
export const useCurrentEmail = () => getCurrentEmail() ?? null;

export async function setDisplayName(name: string) {
  if (!isAuthenticated()) return;
  try {
    await identityService.setDisplayName(name);
  } catch (error) {
    if (!isNetworkFailure(error)) logError(error, 'error setting new display name');
  }
}
