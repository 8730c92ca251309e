import { useEffect } from 'react';

import { ProfileApi } from '@/core/api';
import { onReconnect } from '@/services/network';

import { changeProfile, updateProfile } from './changeProfile';
import { profileOperations } from './profileOperations';
import { keepUnsent, sendUnsentAnswers, unsentAnswers } from './unsentAnswers';

/** Sends the answers that the service doesn't have yet. */
export async function sendOnboardingAnswers() {
  const wasRefused = await sendUnsentAnswers(answer =>
    changeProfile(answer, () => ProfileApi.update(answer)),
  );
  if (wasRefused) await profileOperations.refreshProfile();
}

/**
 * Stores and sends answers of the onboarding. The onboarding isn't shown again, so without a connection they are
 * sent later. `consent` allows marketing e-mails.
 */
export async function answerOnboarding(answers: Parameters<typeof keepUnsent>[0]) {
  keepUnsent(answers);
  void updateProfile(unsentAnswers());
  await sendOnboardingAnswers();
}

/** Sends unsent answers now and whenever the device is online again. */
export const useUnsentAnswers = () =>
  useEffect(() => {
    void sendOnboardingAnswers();
    return onReconnect(() => void sendOnboardingAnswers());
  }, []);
