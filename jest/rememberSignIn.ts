import { remember } from '@/services/identity/remembered';

import { identityToken } from '../server/testing/identityToken';

/** The app that starts next finds this user signed in. */
export const rememberSignIn = (uid: string) =>
  remember({
    identity: { uid, email: null, isAnonymous: false, providerIds: ['password'] },
    token: identityToken(uid),
  });
