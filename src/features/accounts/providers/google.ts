import { toFailure, type AuthResult } from '@/core/identity';
import { addBreadcrumb, logError } from '@/core/logging';
import { google } from '@/services/federatedSignIn';

import { logSignInFailure, signInWithCredential } from './signInWithCredential';

/** Creates the account when there is none. */
export async function signIn(): Promise<AuthResult> {
  try {
    const idToken = await google.signIn();
    if (!idToken) throw new Error('Could not get ID token from Google');
    return await signInWithCredential({ provider: 'google', idToken }, 'Google');
  } catch (error) {
    logSignInFailure(error, 'Google');
    const { code, message } = toFailure(error);
    addBreadcrumb(`Google sign in - error ${code ?? message}`);
    return { success: false, error: code };
  }
}

/** After this, the next sign-in asks again which account to use. */
export async function signOut() {
  try {
    await google.signOut();
  } catch (error) {
    addBreadcrumb('Google sign out error');
    logError(error, 'Error signing out with Google');
  }
}

export const isGoogleSignInCancelled = (code: string | undefined) => google.isCancelled(code);
