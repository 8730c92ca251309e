import { useCallback } from 'react';

import { PairingApi } from '@/core/api';
import { logError } from '@/core/logging';
import { useUpdateProfile } from '@/core/profile';

/** Tells the service how the partner will see the user called. */
export function usePairingInit() {
  const updateProfile = useUpdateProfile();
  const saveName = useCallback(
    async (name: string) => {
      const first = await PairingApi.init(name);
      // Said twice it is the same name: a connection that broke off once mustn't cost it.
      const isLost = first.error && !first.status;
      const { error } = isLost ? await PairingApi.init(name) : first;
      if (error) logError(error, 'pair init error');
      else await updateProfile({ name });
    },
    [updateProfile],
  );
  return { saveName };
}
