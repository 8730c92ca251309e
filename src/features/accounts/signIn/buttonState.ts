import type { SignInMethod } from './signInOutcome';

/** The sign-in that runs now; `all` while an earlier session is restored. */
export type RunningSignIn = SignInMethod | 'all' | undefined;

/** Only one sign-in runs at a time: the other buttons are disabled. */
export const buttonState = (running: RunningSignIn, method: SignInMethod) => {
  const loading = running === method || running === 'all';
  return { loading, disabled: running !== undefined && !loading };
};
