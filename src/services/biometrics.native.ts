import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';

import type { Biometrics } from './biometrics';

/** A device without any lock can't ask, and refusing then would shut its owner out for good. */
export const biometrics: Biometrics = {
  authenticate: async () =>
    (await getEnrolledLevelAsync()) === SecurityLevel.NONE
      ? { success: true }
      : authenticateAsync(),
};
