import { setHeaderGenerator } from '@/core/requests';
import { remember } from '@/services/identity/remembered';

import { testService } from '../server/testing/testService';
import { identityToken, member } from '../server/testing/visitor';
import { anIdentity } from './accounts';

/** The app that starts next finds this user signed in. */
export const rememberSignIn = (uid: string) =>
  remember({ identity: anIdentity({ uid }), token: identityToken(uid) });

/** The local service, at the address that the app in this test calls. */
export function restService() {
  const service = testService({ port: Number(new URL(process.env.EXPO_PUBLIC_GCP_API).port) });
  return {
    service,
    /** Signs a user up, in whose name the app sends its requests from now on. */
    async signIn(userId: string) {
      await setHeaderGenerator(async () => identityToken(userId));
      return member(service(), userId);
    },
    /** Signs a user up, who is signed in when the app starts next. */
    async signInAtStart(userId: string) {
      rememberSignIn(userId);
      return member(service(), userId);
    },
  };
}
