import type { SignInMethod } from './signInOutcome';

/** What runs now: one way in, or something that keeps all of them busy. */
export type RunningWay = SignInMethod | 'all' | undefined;

/** Only one way in runs at a time; the buttons of the others wait. */
export const buttonState = (running: RunningWay, method: SignInMethod) => {
  const loading = running === method || running === 'all';
  return { loading, disabled: running !== undefined && !loading };
};
