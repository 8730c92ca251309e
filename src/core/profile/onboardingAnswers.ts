import { useEffect } from 'react';

import { onReconnect } from '@/services/network';

import { countChange, updateProfile } from './changeProfile';
import { profileOperations } from './profileOperations';
import { keepUnsent, sendUnsentAnswers, unsentAnswers } from './unsentAnswers';

async function send() {
  if (await sendUnsentAnswers(countChange)) await profileOperations.refreshProfile();
}

/**
 * Takes answers of the onboarding, which the user doesn't see again: without a network they are kept
 * and sent later. `consent`: marketing may write.
 */
export async function answerOnboarding(answers: Parameters<typeof keepUnsent>[0]) {
  keepUnsent(answers);
  void updateProfile(unsentAnswers());
  await send();
}

/** Sends what is left of them, now and whenever the network returns. */
export const useUnsentAnswers = () =>
  useEffect(() => {
    void send();
    return onReconnect(() => void send());
  }, []);
