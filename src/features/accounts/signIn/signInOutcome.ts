import { useCallback } from 'react';

import { showDialog } from '@/components/dialogs';
import { analytics } from '@/core/analytics';
import { FirebaseErrors, type AuthFailure } from '@/core/identity';
import { logInfo } from '@/core/logging';
import { t, type TextKey } from '@/core/texts';
import { useShowErrorAlert } from '@/navigation/alerts';
import type { ProfileRecord } from '@contract/profile';
import type { OnboardingData } from '@contract/profileRequests';

import { isAppleSignInCancelled } from '../providers/apple';
import { isGoogleSignInCancelled } from '../providers/google';
import type { BootstrapResult } from '../session/useUserBootstrap';

export type SignInMethod = 'email' | 'google' | 'apple';

/** The result of a sign-in for the page that started it. `onboarding` is only set for new users. */
export interface SignInOutcome {
  isNewUser: boolean;
  profile?: ProfileRecord;
  onboarding?: OnboardingData;
}

type Success = Extract<BootstrapResult, { success: true }>;

export const toOutcome = ({ isNewUser, profile, onboarding }: Success): SignInOutcome => ({
  isNewUser,
  profile,
  onboarding,
});

export const trackSignIn = (isNewUser: boolean, source: string, method: SignInMethod) =>
  void analytics.track(isNewUser ? 'signup_completed' : 'login_completed', { source, method });

/** The user closed the dialog of Google or Apple, and needs no alert. */
export const isCancelled = (code: string | undefined) =>
  isGoogleSignInCancelled(code) || isAppleSignInCancelled(code);

type Name =
  | 'login_error'
  | 'sign_up_error'
  | 'invalid_email'
  | 'unknown_email'
  | 'account_exists'
  | 'invalid_password';

const alert =
  (name: Name, body: TextKey = `accounts.${name}_body`) =>
  () =>
    showDialog(t(`accounts.${name}_title`), t(body), [{ text: t(`accounts.${name}_cta`) }]);

export const loginError = alert('login_error');
export const signUpError = alert('sign_up_error');
export const unknownEmail = alert('unknown_email');
export const accountAlreadyExists = alert('account_exists');
const invalidEmail = alert('invalid_email');
const invalidPassword = alert('invalid_password');

/** After too many wrong passwords. A new password unlocks the account at once. */
export const lockedAccount = (resetPassword: () => void) =>
  showDialog(
    t('settings.alert_reset-password_locked_title'),
    t('settings.alert_reset-password_locked_text'),
    [{ text: t('settings.alert_reset-password_locked_cta'), onPress: resetPassword }],
  );

/** For new accounts with an address and a password. */
export const newAccountAlerts = {
  [FirebaseErrors.InvalidEmail]: invalidEmail,
  [FirebaseErrors.EmailAlreadyInUse]: accountAlreadyExists,
  [FirebaseErrors.WeakPassword]: invalidPassword,
  [FirebaseErrors.PasswordBreaksRules]: invalidPassword,
};

/** For the sign-in with Google or Apple. */
export const providerAlerts = {
  [FirebaseErrors.InvalidEmail]: invalidEmail,
  [FirebaseErrors.AccountExistsWithDifferentCredential]: alert(
    'login_error',
    'accounts.other_method_body',
  ),
  [FirebaseErrors.PopupBlocked]: alert('login_error', 'accounts.popup_blocked_body'),
};

interface Alerts {
  /** Alerts for certain error codes. */
  alerts: Partial<Record<string, () => void>>;
  otherwise: () => void;
  /** Names the caller in the analytics. */
  source: string;
  /** What is logged when there is no code. */
  missing: string;
}

/**
 * These failures say nothing about what the user has entered. The service may block a network that many people share.
 */
const COMMON: readonly string[] = [FirebaseErrors.NetworkError, FirebaseErrors.UserBlocked];

/** Shows why the sign-in failed. */
export function useFailureAlert({ alerts, otherwise, source, missing }: Alerts) {
  const showErrorAlert = useShowErrorAlert();
  return useCallback(
    (failure: AuthFailure) => {
      const { error } = failure;
      if (!error) logInfo(missing, failure);
      if (!error || COMMON.includes(error)) showErrorAlert({ source, error });
      else (alerts[error] ?? otherwise)();
    },
    [alerts, otherwise, source, missing, showErrorAlert],
  );
}
