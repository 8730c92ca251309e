import { useCallback } from 'react';

import { PairingApi } from '@/core/api';
import { logError } from '@/core/logging';
import { answerOnboarding, changeProfile } from '@/core/profile';

/** Saves the name that the partner will see. If that fails, the name is sent later, like the onboarding's answers. */
export function usePairingInit() {
  const saveName = useCallback(async (name: string) => {
    const { error } = await PairingApi.init(name);
    if (!error) return void (await changeProfile({ name }));
    logError(error, 'pair init error');
    await answerOnboarding({ name });
  }, []);
  return { saveName };
}
