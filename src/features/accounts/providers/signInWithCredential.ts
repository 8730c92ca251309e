import { FirebaseErrors, success, toAuthError, type AuthResult } from '@/core/identity';
import { logError, logFirebaseError } from '@/core/logging';
import { identityService, type FederatedCredential } from '@/services/identity';

/** Refuses accounts without an address, which the app needs. */
export async function signInWithCredential(
  credential: FederatedCredential,
  provider: string,
): Promise<AuthResult> {
  const { identity, isNewUser } = await identityService.signInWith(credential);
  const { uid: userId, email } = identity;
  if (!email) throw new Error(`Could not get email from ${provider}`);
  return success({ userId, email, isNewUser });
}

const codes: readonly (string | undefined)[] = Object.values(FirebaseErrors);

/** Logs failures of the authentication service by its own rules, and those of Google or Apple always. */
export function logSignInFailure(thrown: unknown, provider: string) {
  const failure = toAuthError(thrown);
  const message = `Could not sign in with ${provider}`;
  if (codes.includes(failure.code)) logFirebaseError(failure, message);
  else logError(thrown, message);
}
