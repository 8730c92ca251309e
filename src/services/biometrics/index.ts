import type { Biometrics } from './biometrics';
import { deviceBiometrics } from './deviceBiometrics';

export type { Biometrics } from './biometrics';

export const biometrics: Biometrics = deviceBiometrics;
