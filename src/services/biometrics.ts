import { controls, recording } from './recording';

/** Authenticates the device's owner by face, fingerprint or passcode. */
export interface Biometrics {
  authenticate(): Promise<{ success: boolean }>;
}

const outcomes: boolean[] = [];

export const biometricControls = controls('biometrics', {
  /** Sets the results of the next attempts. Later ones succeed. */
  next: (...successes: boolean[]) => void outcomes.push(...successes),
});

export const biometrics: Biometrics = recording('biometrics', {
  authenticate: async () => ({ success: outcomes.shift() ?? true }),
});
