import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

import { type AppleSignIn, hashOf, randomText } from './appleProof';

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
