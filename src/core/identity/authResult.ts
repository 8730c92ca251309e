import type { SignedIn } from '@/services/identity';

export interface AuthSuccess {
  success: true;
  userId: string;
  isNewUser: boolean;
  email: string;
}

/** Without `error` the cause is unknown. */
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

export const toAuthSuccess = ({ identity, isNewUser }: SignedIn, email: string) =>
  success({ userId: identity.uid, email, isNewUser });

/** The authentication service's codes that the app compares with. */
export const FirebaseErrors = {
  None: 'none',
  NetworkError: 'auth/network-request-failed',
  InvalidEmail: 'auth/invalid-email',
  WrongPassword: 'auth/wrong-password',
  WeakPassword: 'auth/weak-password',
  PasswordBreaksRules: 'auth/password-does-not-meet-requirements',
  UserDisabled: 'auth/user-disabled',
  UserNotFound: 'auth/user-not-found',
  AlreadyLinked: 'auth/provider-already-linked',
  InvalidCredential: 'auth/invalid-credential',
  AccountExistsWithDifferentCredential: 'auth/account-exists-with-different-credential',
  CredentialAlreadyInUse: 'auth/credential-already-in-use',
  EmailAlreadyInUse: 'auth/email-already-in-use',
  NotAllowed: 'auth/operation-not-allowed',
  InvalidCode: 'auth/invalid-verification-code',
  InvalidId: 'auth/invalid-verification-id',
  RequiresRecentLogin: 'auth/requires-recent-login',
  NoCurrentUser: 'auth/no-current-user',
  UserBlocked: 'auth/too-many-requests',
  PopupBlocked: 'auth/popup-blocked',
} as const;

/** With the second code, the service doesn't tell whether the address or the password is wrong. */
export const isWrongPassword = (code: string | undefined) =>
  code === FirebaseErrors.WrongPassword || code === FirebaseErrors.InvalidCredential;

export const PlatformErrors = {
  /** Every Apple authorisation that failed or was cancelled. */
  AppleIdAuthCancelled: 'auth/custom/apple_auth_cancelled',
} as const;

interface AuthError {
  code?: string;
  message: string;
}

/** Converts anything that was thrown to the format of the authentication service's errors. */
export const toAuthError = (thrown: unknown): AuthError =>
  thrown instanceof Error ? thrown : { message: String(thrown) };

export const isNetworkFailure = (thrown: unknown) =>
  toAuthError(thrown).code === FirebaseErrors.NetworkError;
