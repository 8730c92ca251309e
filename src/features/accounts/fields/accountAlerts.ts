import { useCallback } from 'react';

import { showDialog } from '@/components/dialogs';
import { FirebaseErrors, type AuthFailure } from '@/core/identity';
import { logInfo } from '@/core/logging';
import { t } from '@/core/texts';
import { useShowErrorAlert } from '@/navigation/alerts';

type Name =
  | 'login_error'
  | 'sign_up_error'
  | 'invalid_email'
  | 'unknown_email'
  | 'account_exists'
  | 'invalid_password';

const alert = (name: Name) => () =>
  showDialog(t(`accounts.${name}_title`), t(`accounts.${name}_body`), [
    { text: t(`accounts.${name}_cta`) },
  ]);

export const loginError = alert('login_error');
export const signUpError = alert('sign_up_error');
export const invalidEmail = alert('invalid_email');
export const unknownEmail = alert('unknown_email');
export const accountAlreadyExists = alert('account_exists');
export const invalidPassword = alert('invalid_password');

interface Alerts {
  /** The alert for each code that has one of its own. */
  alerts: Partial<Record<string, () => void>>;
  otherwise: () => void;
  /** Names the caller in the analytics. */
  source: string;
  /** What is logged when there is no code. */
  missing: string;
}

/** Tells the user why they aren't signed in. Network failures get the general alert. */
export function useFailureAlert({ alerts, otherwise, source, missing }: Alerts) {
  const showErrorAlert = useShowErrorAlert();
  return useCallback(
    (failure: AuthFailure) => {
      const { error } = failure;
      if (!error) logInfo(missing, failure);
      if (!error || error === FirebaseErrors.NetworkError) showErrorAlert({ source, error });
      else (alerts[error] ?? otherwise)();
    },
    [alerts, otherwise, source, missing, showErrorAlert],
  );
}
