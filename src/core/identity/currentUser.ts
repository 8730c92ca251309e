import { loadInTurn } from '@/core/lazyParts';
import { logError, logNonFatal, logFirebaseError } from '@/core/logging';
import { setHeaderGenerator } from '@/core/requests';
import { getSetting } from '@/core/settings';
import { tokenClaims } from '@/lib/utils';
import { identityService } from '@/services/identity';

import { isNetworkFailure, toAuthError } from './authResult';

/** Whether a user is signed in, anonymous or not. */
export const isAuthenticated = () => identityService.getCurrent() !== null;

/** Whether the user who is signed in has an account to sign in with again. */
export const hasAccount = () => identityService.getCurrent()?.isAnonymous === false;

/** Signs in with e-mail and password, not through another provider. */
export const getIsEmailUser = () => identityService.getCurrent()?.providerIds[0] === 'password';

export const getCurrentEmail = () => identityService.getCurrent()?.email ?? undefined;

/** Read on each render. A change of the address doesn't cause one. */
export const useCurrentEmail = () => getCurrentEmail() ?? null;

export async function setDisplayName(name: string) {
  if (!isAuthenticated()) return;
  try {
    // Nobody waits for the name, so the library must not delay other code.
    await loadInTurn(identityService.preload);
    await identityService.setDisplayName(name);
  } catch (error) {
    if (!isNetworkFailure(error)) logError(error, 'error setting new display name');
  }
}

export interface CurrentUser {
  userId: string;
  hasAccount: boolean;
  email: string | null;
  /** Set if the token could not be read. The other fields are empty then. */
  error?: unknown;
}

const isUsable = (uid: string) => /^[a-z\d]+$/i.test(uid) && !/^\d+$/.test(uid);

/** The user who is signed in, or null. It never throws. */
export async function getCurrentUser(): Promise<CurrentUser | null> {
  const identity = identityService.getCurrent();
  if (!identity) return null;
  const { uid, email, isAnonymous } = identity;
  const known = { hasAccount: !isAnonymous, email };
  if (isUsable(uid)) return { userId: uid, ...known };
  try {
    const token = await userToken();
    if (token) return { userId: tokenClaims(token).user_id ?? '', ...known };
    logNonFatal('Could not decode jwt token after identifying a wrong uid from firebase');
    return null;
  } catch (error) {
    if (!isNetworkFailure(error)) logError(error, 'Could not complete sign in');
    return { userId: '', hasAccount: false, email: null, error };
  }
}

const getFreshToken = async () => (await identityService.getToken(true)) || null;

async function retry() {
  try {
    return await getFreshToken();
  } catch (error) {
    logFirebaseError(toAuthError(error), 'error retrying for user token Id');
    return null;
  }
}

/** The identity token for the REST service; null if no user is signed in or none can be fetched. */
export async function userToken(forceRefresh = false): Promise<string | null> {
  if (!isAuthenticated()) return null;
  let isLastTry = false;
  try {
    const token = await identityService.getToken(forceRefresh);
    if (token) return token;
    isLastTry = true;
    return await getFreshToken();
  } catch (error) {
    logFirebaseError(toAuthError(error), 'error obtaining user token Id');
    return isLastTry ? null : retry();
  }
}

/** Whether the authentication service has ended the user's session, as it does when the account is deleted. */
export async function hasSessionEnded() {
  try {
    return !(await identityService.getToken(true));
  } catch (error) {
    return !isNetworkFailure(error);
  }
}

/** From now on requests carry the identity token of the user. */
export async function initApiAuth() {
  void setHeaderGenerator(userToken, getSetting('previewConversationsOffset'));
}
