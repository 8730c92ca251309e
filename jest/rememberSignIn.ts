import { remember } from '@/services/identity/remembered';

import { identityToken } from '../server/testing/identityToken';
import { anIdentity } from './builders/identity';

/** The app that starts next finds this user signed in. */
export const rememberSignIn = (uid: string) =>
  remember({ identity: anIdentity({ uid }), token: identityToken(uid) });
