import { showDialog } from '@/components/dialogs';
import { t } from '@/core/texts';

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
