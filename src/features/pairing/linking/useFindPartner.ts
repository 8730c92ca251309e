import { useCallback } from 'react';

import { PairingApi } from '@/core/api';
import { useUpdateProfile } from '@/core/profile';

import { useTwainedEvents } from './useTwainedEvents';

/**
 * Asks the service whether the user has a partner by now, and takes the news over. Nothing when it
 * can't be found out.
 */
export function useFindPartner() {
  const updateProfile = useUpdateProfile();
  const { onTwained } = useTwainedEvents();
  return useCallback(async () => {
    const { data } = await PairingApi.status();
    if (!data?.pairingCompleted) return data && false;
    await updateProfile({ pairingCompleted: true });
    await onTwained();
    return true;
  }, [updateProfile, onTwained]);
}
