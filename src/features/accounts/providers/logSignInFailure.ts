import { FirebaseErrors, toFailure } from '@/core/identity';
import { logError, logFirebaseError } from '@/core/logging';

const codes: readonly (string | undefined)[] = Object.values(FirebaseErrors);

/** Tells the accounts' own failures, which know when not to be logged, from those of a provider. */
export function logSignInFailure(thrown: unknown, provider: string) {
  const failure = toFailure(thrown);
  const message = `Could not sign in with ${provider}`;
  if (codes.includes(failure.code)) logFirebaseError(failure, message);
  else logError(thrown, message);
}
