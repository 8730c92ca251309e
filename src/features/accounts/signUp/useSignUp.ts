import { useTask } from '@/core/hooks';
import { FirebaseErrors } from '@/core/identity';
import { useTranslation } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';

import type { BootstrapResult } from '../session/useUserBootstrap';
import {
  accountAlreadyExists,
  isCancelled,
  newAccountAlerts,
  providerAlerts,
  signUpError,
  toOutcome,
  trackSignIn,
  useFailureAlert,
  type SignInMethod,
  type SignInOutcome,
} from '../signIn/signInOutcome';

const SOURCE = 'welcome';

const emailFailures = {
  alerts: {
    ...newAccountAlerts,
    // If the address has an account, this tries to sign in. Then it is the password that was wrong.
    [FirebaseErrors.WrongPassword]: accountAlreadyExists,
    [FirebaseErrors.InvalidCredential]: accountAlreadyExists,
  },
  otherwise: signUpError,
  source: 'create_account',
  missing: 'received no res in create account',
};

const providerFailures = {
  alerts: providerAlerts,
  otherwise: signUpError,
  source: 'onboarding_sign_in',
  missing: 'received no res in signup',
};

interface Options {
  onSignedIn: (outcome: SignInOutcome) => unknown;
  next?: () => void;
}

/** Continues with the onboarding for new users, and greets those who already had an account. */
export function useSignUp({ onSignedIn, next }: Options) {
  const t = useTranslation();
  const { info } = useAlert();
  const showEmailFailure = useFailureAlert(emailFailures);
  const showProviderFailure = useFailureAlert(providerFailures);
  const { running, run } = useTask<SignInMethod>();

  const signUp = (method: SignInMethod, operation: () => Promise<BootstrapResult>) =>
    run(method, async () => {
      const result = await operation();
      if (result.success) {
        await onSignedIn(toOutcome(result));
        next?.();
        trackSignIn(result.isNewUser, SOURCE, method);
        const notice = result.isNewUser ? 'toast_account_created' : 'toast_logged_in';
        // The next page is shown by now. The alert must not cover the button in its header that skips it.
        info(t(`accounts.${notice}`), undefined, undefined, { besideHeader: true });
      } else if (method === 'email') showEmailFailure(result);
      else if (!isCancelled(result.error)) showProviderFailure(result);
    });

  return { running, signUp };
}
