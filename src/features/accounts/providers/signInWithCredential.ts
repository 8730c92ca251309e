import { success, type AuthResult } from '@/core/identity';
import { identityService, type ForeignCredential } from '@/services/identity';

/** An account without an address is none that the app can work with. */
export async function signInWithCredential(
  credential: ForeignCredential,
  provider: string,
): Promise<AuthResult> {
  const { identity, isNewUser } = await identityService.signInWith(credential);
  const { uid: userId, email } = identity;
  if (!email) throw new Error(`Could not get email from ${provider}`);
  return success({ userId, email, isNewUser });
}
