import { validatePassword } from '@/lib/utils';

/** The syntax that browsers check in e-mail fields, with at least one dot in the domain. */
const EMAIL =
  /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?(?:\.[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?)+$/i;

export const useEmailValidator = (email: string | undefined): boolean =>
  email !== undefined && EMAIL.test(email);

export const usePasswordValidator = (password: string | undefined): boolean =>
  password !== undefined && validatePassword(password);
