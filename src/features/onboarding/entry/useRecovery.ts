import { useState } from 'react';

import { ProfileApi, UserApi } from '@/core/api';
import { useOnce } from '@/core/hooks';
import { getCurrentUser, isAuthenticated } from '@/core/identity';
import { logWarn } from '@/core/logging';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { isSignUpUnfinished, useUserBootstrap, type SignInOutcome } from '@/features/accounts';
import type { OnboardingData } from '@contract/profileRequests';

import { loadProgress } from '../progress';

/** Lets signed-in users continue the onboarding after a restart. True while their session is restored. */
export function useRecovery(goOn: (outcome: SignInOutcome) => Promise<void>) {
  const { settings, saveSettings } = useSettings();
  const { profile } = useProfile();
  const bootstrap = useUserBootstrap();
  const [isRecovering, setRecovering] = useState(() => !settings.isFirstOpen && isAuthenticated());

  /** Repeats what follows a sign-in if the app was closed before that was complete. */
  const completeSignIn = async (isNewUser: boolean, onboarding?: OnboardingData) => {
    const user = await getCurrentUser();
    if (!user?.userId) return;
    const { userId, email } = user;
    const result = await bootstrap({ success: true, isNewUser, userId, email: email ?? '' });
    if (result.success) await goOn({ ...result, onboarding: result.onboarding ?? onboarding });
  };

  const recover = async () => {
    const [{ data: onboarding, error, status }, { data: user }] = await Promise.all([
      ProfileApi.onboarding(),
      UserApi.isUserInitialized(),
    ]);
    if (error) {
      const message = '[Onboarding] onbarding error while trying to recover the user session';
      logWarn(message, { message: error });
      // Without a connection, the stored data is enough to continue.
      if (status || loadProgress().isNewUser === undefined) return;
    }
    const isNewUser = user?.initializationIsPending || isSignUpUnfinished();
    if (isNewUser || (!error && !profile.pairingCode)) await completeSignIn(isNewUser, onboarding);
    else await goOn({ isNewUser: false, profile, onboarding });
  };

  useOnce(() => {
    if (settings.isFirstOpen) void saveSettings({ isFirstOpen: false });
    if (!isRecovering) return;
    recover()
      .catch(failure => {
        const message = '[Onboarding] unexpected error while trying to recover the user session';
        logWarn(message, { message: failure instanceof Error ? failure.message : String(failure) });
      })
      .finally(() => setRecovering(false));
  });
  return isRecovering;
}
