import { Platform } from 'react-native';

import { PlatformErrors, toAuthError, type AuthResult } from '@/core/identity';
import { android } from '@/lib/config';
import { apple } from '@/services/federatedSignIn';

import { logSignInFailure, signInWithCredential } from './signInWithCredential';

const CANCELLED = PlatformErrors.AppleIdAuthCancelled;

export const isAppleAndroidAuthSupported = () => android() && apple.isSupported();

export const isAppleSignInCancelled = (code: string | undefined) => code === CANCELLED;

async function getCredential() {
  if (!apple.isSupported())
    throw new Error(
      android()
        ? 'Apple signin not supported'
        : `No auth implementation for ${Platform.OS} platform`,
    );
  try {
    const { idToken, nonce } = await apple.signIn();
    if (!idToken) throw new Error('Could not get identity token from Apple');
    return { provider: 'apple', idToken, nonce } as const;
  } catch (error) {
    // The user has closed Apple's dialog or was refused there, and needs no alert.
    throw Object.assign(new Error(toAuthError(error).message), { code: CANCELLED });
  }
}

/** Creates the account when there is none. */
export async function signIn(): Promise<AuthResult> {
  try {
    return await signInWithCredential(await getCredential(), 'Apple');
  } catch (error) {
    const { code, message } = toAuthError(error);
    if (code !== CANCELLED) logSignInFailure(error, 'Apple');
    return { success: false, error: code === 'EUNSPECIFIED' ? message : code };
  }
}
