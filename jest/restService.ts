import { setHeaderGenerator } from '@/core/requests';
import { remember } from '@/services/identity/remembered';

import { testService } from '../server/testing/testService';
import { identityToken, member } from '../server/testing/visitor';
import { anIdentity } from './accounts';

/** Makes this user signed in when the app next starts. */
export const rememberSignIn = (uid: string) =>
  remember({ identity: anIdentity({ uid }), token: identityToken(uid) });

/** Runs the local service at the address that the app calls in tests. */
export function restService() {
  const service = testService({ port: Number(new URL(process.env.EXPO_PUBLIC_GCP_API).port) });
  return {
    service,
    /** Signs a user up. They are signed in to the app now, and also when it starts next. */
    async signIn(userId: string) {
      rememberSignIn(userId);
      await setHeaderGenerator(async () => identityToken(userId));
      return member(service(), userId);
    },
  };
}
