import { openAuthSessionAsync } from 'expo-web-browser';

import { buildSettings } from '@/lib/config';

import { APPLE_RETURN_URL, type AppleSignIn, hashOf, randomText } from './appleProof';

const CLIENT_ID = 'twained-web-signin';

/**
 * Opens Apple's page in the browser. Apple sends the result to the redirect address, whose server passes it
 * on to the app as the query of `APPLE_RETURN_URL`.
 */
export const apple: AppleSignIn = {
  isSupported: () => Boolean(buildSettings.APPLE_REDIRECT_URL),
  async signIn() {
    const [nonce, state] = [randomText(), randomText()];
    const query = new URLSearchParams({
      client_id: CLIENT_ID,
      redirect_uri: buildSettings.APPLE_REDIRECT_URL ?? '',
      response_type: 'code id_token',
      response_mode: 'form_post',
      scope: 'name email',
      nonce: await hashOf(nonce),
      state,
    });
    const page = `https://appleid.apple.com/auth/authorize?${query}`;
    const result = await openAuthSessionAsync(page, APPLE_RETURN_URL);
    if (result.type !== 'success') throw new Error(`Apple's page was closed: ${result.type}`);
    const reply = new URLSearchParams(result.url.split('?')[1]);
    if (reply.get('state') !== state) throw new Error('The reply belongs to another sign-in');
    return { idToken: reply.get('id_token'), nonce };
  },
};
