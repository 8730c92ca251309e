import { addBreadcrumb, logFirebaseError } from '@/core/logging';
import { getCurrentLocale } from '@/core/texts';
import { identityService } from '@/services/identity';

import {
  success,
  toAuthSuccess,
  type AuthResult,
  FirebaseErrors,
  isNetworkFailure,
  isWrongPassword,
  toAuthError,
} from './authResult';
import { getCurrentUser } from './currentUser';

const leaveBreadcrumb = (text: string, thrown: unknown) => {
  const { code, message } = toAuthError(thrown);
  addBreadcrumb(text + (code ?? message));
};

function fail(thrown: unknown, message: string): AuthResult {
  const failure = toAuthError(thrown);
  if (!isWrongPassword(failure.code)) logFirebaseError(failure, message);
  return { success: false, error: failure.code };
}

/** `step` is the beginning of the log entry for a failure, before the error code. */
async function attempt(step: string, message: string, operation: () => Promise<AuthResult>) {
  try {
    return await operation();
  } catch (error) {
    leaveBreadcrumb(step, error);
    return fail(error, message);
  }
}

export const create = (email: string, password: string) =>
  attempt('Email - create error ', 'Could not create email account', async () =>
    toAuthSuccess(await identityService.create(email, password), email),
  );

export const signIn = (email: string, password: string) =>
  attempt('Email - sign in error ', 'Could not sign in email account', async () =>
    toAuthSuccess(await identityService.signIn(email, password), email),
  );

/** Signs in with the same password when the address has an account already. */
export async function createOrSignIn(email: string, password: string): Promise<AuthResult> {
  try {
    return toAuthSuccess(await identityService.create(email, password), email);
  } catch (error) {
    leaveBreadcrumb('Email - create or signin error ', error);
    if (toAuthError(error).code !== FirebaseErrors.EmailAlreadyInUse)
      return fail(error, 'Could not create email account');
  }
  try {
    return toAuthSuccess(await identityService.signIn(email, password), email);
  } catch (error) {
    return fail(error, 'Could not create email account');
  }
}

/** Adds an e-mail address and a password to the anonymous user, who keeps the same user id. */
export const link = (email: string, password: string) =>
  attempt('Email - link error ', 'Could not link email account', async () => {
    const linked = await identityService.link(email, password);
    if (linked) return toAuthSuccess(linked, email);
    return { success: false, error: FirebaseErrors.AlreadyLinked };
  });

/**
 * Requests the e-mail for a new password; true once it is accepted. So is an address without an account, to
 * keep secret who has one.
 */
export async function resetPassword(email: string): Promise<boolean> {
  try {
    await identityService.sendPasswordReset(email, getCurrentLocale());
    return true;
  } catch (error) {
    leaveBreadcrumb('Email - reset password ', error);
    logFirebaseError(toAuthError(error), 'Could not reset email password');
    return toAuthError(error).code === FirebaseErrors.UserNotFound;
  }
}

/** Whether the service may have a new password without the app knowing, as a reply was lost. */
let isPasswordUncertain = false;

export async function updatePassword(
  oldPassword: string,
  newPassword: string,
): Promise<AuthResult> {
  const user = await getCurrentUser();
  if (!user) return { success: false, error: FirebaseErrors.NoCurrentUser };
  const email = user.email ?? '';
  try {
    // The service accepts a new password only right after a sign-in.
    await identityService.signIn(email, oldPassword);
    await identityService.setPassword(newPassword);
    isPasswordUncertain = false;
    return success({ userId: user.userId, email, isNewUser: false });
  } catch (error) {
    isPasswordUncertain ||= isNetworkFailure(error);
    if (isPasswordUncertain) {
      const signedIn = await signIn(email, newPassword);
      isPasswordUncertain = !signedIn.success;
      if (signedIn.success) return signedIn;
    }
    return fail(error, 'Could not update password');
  }
}
