import { isSteerable } from '@/lib/config';

import { controls, recording } from './recording';

/** The texts of the system's dialog. */
export interface BiometricsPrompt {
  promptMessage: string;
  cancelLabel: string;
}

/** Authenticates the device's owner by face, fingerprint or passcode. */
export interface Biometrics {
  isAvailable(): boolean;
  authenticate(prompt: BiometricsPrompt): Promise<{ success: boolean }>;
}

const outcomes: boolean[] = [];

export const biometricControls = controls('biometrics', {
  /** Sets the results of the next attempts. Later ones succeed. */
  next: (...successes: boolean[]) => void outcomes.push(...successes),
});

/** Browsers have no such check. While developing, they simulate it. */
export const biometrics: Biometrics = recording('biometrics', {
  isAvailable: () => isSteerable,
  authenticate: async (_: BiometricsPrompt) => ({ success: outcomes.shift() ?? true }),
});
