import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

import type { AppleSignIn } from './federatedSignIn';
import { hashOf, randomText } from './nonce';

/** The system's own dialog on Apple's devices. */
export const apple: AppleSignIn = {
  isSupported: () => true,
  async signIn() {
    const nonce = randomText();
    const { identityToken } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      nonce: await hashOf(nonce),
    });
    return { idToken: identityToken, nonce };
  },
};
