import { toAuthError, type AuthResult } from '@/core/identity';
import { addBreadcrumb, logError } from '@/core/logging';
import { google } from '@/services/federatedSignIn';

import { logSignInFailure, signInWithCredential } from './signInWithCredential';

export const isGoogleSignInSupported = () => google.isSupported();

/** Call it when the button is shown, as browsers allow the pop-up only right after the press. */
export const prepareGoogleSignIn = () => google.prepare?.();

/** Creates the account when there is none. */
export async function signIn(): Promise<AuthResult> {
  try {
    return await signInWithCredential(await google.signIn(), 'Google');
  } catch (error) {
    logSignInFailure(error, 'Google');
    const { code, message } = toAuthError(error);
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
