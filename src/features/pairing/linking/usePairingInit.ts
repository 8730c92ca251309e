import { useCallback } from 'react';

import { PairingApi } from '@/core/api';
import { logError } from '@/core/logging';
import { useUpdateProfile } from '@/core/profile';

/** Saves the name that the partner will see. */
export function usePairingInit() {
  const updateProfile = useUpdateProfile();
  const saveName = useCallback(
    async (name: string) => {
      const first = await PairingApi.init(name);
      // Sending the name twice does no harm, so a lost connection gets a second try.
      const isLost = first.error && !first.status;
      const { error } = isLost ? await PairingApi.init(name) : first;
      if (error) logError(error, 'pair init error');
      else await updateProfile({ name });
    },
    [updateProfile],
  );
  return { saveName };
}
