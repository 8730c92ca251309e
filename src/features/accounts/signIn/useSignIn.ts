import { useShowIOSConsent } from '@/core/consent';
import { useTask } from '@/core/hooks';
import { FirebaseErrors } from '@/core/identity';
import { logError } from '@/core/logging';

import { useSignUpOrSignIn, type BootstrapResult } from '../session/useUserBootstrap';
import {
  isCancelled,
  lockedAccount,
  loginError,
  providerAlerts,
  toOutcome,
  trackSignIn,
  unknownEmail,
  useFailureAlert,
  type SignInMethod,
  type SignInOutcome,
} from './signInOutcome';

const failures = {
  alerts: {
    ...providerAlerts,
    [FirebaseErrors.UserNotFound]: unknownEmail,
  },
  otherwise: loginError,
  source: 'login',
  missing: 'received no res in login',
};

interface Options {
  source: string;
  onCompleted: (outcome: SignInOutcome) => unknown;
  resetPassword: () => void;
}

/** Signs in with an address, Google or Apple, one at a time. */
export function useSignIn({ source, onCompleted, resetPassword }: Options) {
  const operations = useSignUpOrSignIn();
  const askForConsent = useShowIOSConsent();
  const showFailure = useFailureAlert(failures);
  const { running, run } = useTask<SignInMethod>();

  const signIn = (method: SignInMethod, operation: () => Promise<BootstrapResult>) =>
    run(method, async () => {
      const result = await operation();
      if (result.success) {
        await askForConsent().catch(error => logError(error, 'Could not ask for the consent'));
        trackSignIn(result.isNewUser, source, method);
        await onCompleted(toOutcome(result));
      } else if (!isCancelled(result.error)) {
        if (method === 'email' && result.error === FirebaseErrors.UserBlocked)
          lockedAccount(resetPassword);
        else showFailure(result);
        if (result.error) logError(result.error, `Sign in error alert shown ${result.error}`);
      }
    });

  return {
    running,
    withEmail: (email: string, password: string) =>
      signIn('email', () => operations.signInWithEmail(email, password)),
    withGoogle: () => signIn('google', operations.signUpOrSignInWithGoogle),
    withApple: () => signIn('apple', operations.signUpOrSignInWithApple),
  };
}
