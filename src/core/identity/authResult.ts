import type { SignedIn } from '@/services/identity';

export interface AuthSuccess {
  success: true;
  userId: string;
  isNewUser: boolean;
  email: string;
}

/** Without a code there is no more to say than that it failed. */
export interface AuthFailure {
  success: false;
  error?: string;
}

/** What every sign-in, sign-up, link and change of password resolves to; none of them throws. */
export type AuthResult = AuthSuccess | AuthFailure;

export const success = ({
  userId,
  email,
  isNewUser,
}: Omit<AuthSuccess, 'success'>): AuthResult => ({
  success: true,
  userId,
  email,
  isNewUser,
});

export const toSuccess = ({ identity, isNewUser }: SignedIn, email: string) =>
  success({ userId: identity.uid, email, isNewUser });
