import { authenticateAsync } from 'expo-local-authentication';

import type { Biometrics } from './biometrics';

export const deviceBiometrics: Biometrics = { authenticate: () => authenticateAsync() };
