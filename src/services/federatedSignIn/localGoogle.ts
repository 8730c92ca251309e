import { ACCOUNTS } from '@/lib/config';

import { recording } from '../recording';
import type { GoogleSignIn } from './googleSignIn';

const CANCELLED = 'SIGN_IN_CANCELLED';
const EXAMPLE = 'google-user@example.com';

/**
 * Asks for an e-mail address and creates an unsigned token for it. Only the accounts emulator accepts that.
 */
export const localGoogle: GoogleSignIn = recording('google', {
  isSupported: () => Boolean(ACCOUNTS.EMULATOR_URL),
  async signIn() {
    const email = globalThis.prompt ? globalThis.prompt('Google account', EXAMPLE) : EXAMPLE;
    if (!email) throw Object.assign(new Error('Cancelled'), { code: CANCELLED });
    const idToken = JSON.stringify({ sub: email, email, email_verified: true });
    return { provider: 'google', idToken };
  },
  async signOut() {},
  isCancelled: code => code === CANCELLED,
});
