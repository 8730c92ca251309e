import { logFirebaseError } from '@/core/logging';
import { setHeaderGenerator } from '@/core/requests';
import { getSetting } from '@/core/settings';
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

/** The identity token for the REST service; null without a user, or when none can be fetched. */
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

/** From now on requests prove who sends them. */
export async function initApiAuth() {
  void setHeaderGenerator(userToken, getSetting('previewConversationsOffset'));
}
