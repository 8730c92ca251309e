import { logError, logNonFatal } from '@/core/logging';
import { tokenClaims } from '@/lib/utils';
import { identityService } from '@/services/identity';

import { isNetworkFailure } from './identityErrors';
import { userToken } from './userToken';

export interface CurrentUser {
  userId: string;
  hasAccount: boolean;
  email: string | null;
  /** The question could not be answered; the rest is empty then. */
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
