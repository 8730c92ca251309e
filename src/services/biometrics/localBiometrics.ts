import { controls, recording } from '../recording';
import type { Biometrics } from './biometrics';

const outcomes: boolean[] = [];

export const biometricControls = controls('biometrics', {
  /** What the next attempts end with; all others succeed. */
  next: (...successes: boolean[]) => void outcomes.push(...successes),
});

export const localBiometrics: Biometrics = recording('biometrics', {
  authenticate: async () => ({ success: outcomes.shift() ?? true }),
});
