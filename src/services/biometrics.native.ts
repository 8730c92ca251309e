import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';

import type { Biometrics } from './biometrics';

/**
 * On a device without a lock screen the check always succeeds. Otherwise the
 * owner would be locked out forever.
 */
export const biometrics: Biometrics = {
  isAvailable: () => true,
  authenticate: async prompt =>
    (await getEnrolledLevelAsync()) === SecurityLevel.NONE
      ? { success: true }
      : authenticateAsync(prompt),
};
