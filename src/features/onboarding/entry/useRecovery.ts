import { useState } from 'react';

import { ProfileApi, UserApi } from '@/core/api';
import { useOnce } from '@/core/hooks';
import { getCurrentUser, isAuthenticated } from '@/core/identity';
import { logWarn } from '@/core/logging';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { isSignUpUnfinished, useUserBootstrap, type SignInOutcome } from '@/features/accounts';

import { loadProgress } from '../progress';

/** Lets signed-in users continue the onboarding after a restart. True while their session is restored. */
export function useRecovery(goOn: (outcome: SignInOutcome) => Promise<void>) {
  const { settings, saveSettings } = useSettings();
  const { profile } = useProfile();
  const bootstrap = useUserBootstrap();
  const [isRecovering, setRecovering] = useState(() => !settings.isFirstOpen && isAuthenticated());

  /** Repeats the registration if the sign-up was interrupted before it, or before its reply came. */
  const completeSignUp = async () => {
    const user = await getCurrentUser();
    if (!user?.userId) return;
    const { userId, email } = user;
    const result = await bootstrap({ success: true, isNewUser: true, userId, email: email ?? '' });
    if (result.success) await goOn(result);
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
    if (user?.initializationIsPending || isSignUpUnfinished()) await completeSignUp();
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
