import { recording } from '../recording';

/** Sign-in with Google. Failures reject with the provider's own error code. */
export interface GoogleSignIn {
  /** The ID token. */
  signIn(): Promise<string | null>;
  signOut(): Promise<void>;
  isCancelled(code: unknown): boolean;
}

const CANCELLED = 'SIGN_IN_CANCELLED';
const EXAMPLE = 'google-user@example.com';

/**
 * Asks for an e-mail address and creates an unsigned token for it. Only the accounts emulator accepts that.
 */
export const localGoogle: GoogleSignIn = recording('google', {
  async signIn() {
    const email = globalThis.prompt ? globalThis.prompt('Google account', EXAMPLE) : EXAMPLE;
    if (!email) throw Object.assign(new Error('Cancelled'), { code: CANCELLED });
    return JSON.stringify({ sub: email, email, email_verified: true });
  },
  async signOut() {},
  isCancelled: code => code === CANCELLED,
});
