import { setHeaderGenerator } from '@/core/requests';

import { identityToken } from '../server/testing/identityToken';
import { testService } from '../server/testing/testService';
import { member } from '../server/testing/visitor';
import { rememberSignIn } from './rememberSignIn';

/** The local service, at the address that the app in this test calls. */
export function restService() {
  const service = testService({ port: Number(new URL(process.env.EXPO_PUBLIC_GCP_API).port) });
  return {
    service,
    /** Signs somebody up, whose requests are from now on those of the app. */
    async signIn(userId: string) {
      await setHeaderGenerator(async () => identityToken(userId));
      return member(service(), userId);
    },
    /** Signs somebody up, as whom a whole app that starts next is signed in. */
    async signInAtStart(userId: string) {
      rememberSignIn(userId);
      return member(service(), userId);
    },
  };
}
