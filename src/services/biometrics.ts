import { controls, recording } from './recording';

/** Asks the device whether its owner holds it: by face, fingerprint or the code of the lock screen. */
export interface Biometrics {
  authenticate(): Promise<{ success: boolean }>;
}

const outcomes: boolean[] = [];

export const biometricControls = controls('biometrics', {
  /** What the next attempts end with; all others succeed. */
  next: (...successes: boolean[]) => void outcomes.push(...successes),
});

export const biometrics: Biometrics = recording('biometrics', {
  authenticate: async () => ({ success: outcomes.shift() ?? true }),
});
