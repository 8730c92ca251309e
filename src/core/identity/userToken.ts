import { logFirebaseError } from '@/core/logging';
import { identityService } from '@/services/identity';

import { isAuthenticated } from './accountState';
import { toFailure } from './identityErrors';

const getFreshToken = async () => (await identityService.getToken(true)) || null;

async function retry() {
  try {
    return await getFreshToken();
  } catch (error) {
    logFirebaseError(toFailure(error), 'error retrying for user token Id');
    return null;
  }
}

/** What proves to the REST service who asks; null when there is nobody, or nothing to be had. */
export async function userToken(forceRefresh = false): Promise<string | null> {
  if (!isAuthenticated()) return null;
  let isLastTry = false;
  try {
    const token = await identityService.getToken(forceRefresh);
    if (token) return token;
    isLastTry = true;
    return await getFreshToken();
  } catch (error) {
    logFirebaseError(toFailure(error), 'error obtaining user token Id');
    return isLastTry ? null : retry();
  }
}
