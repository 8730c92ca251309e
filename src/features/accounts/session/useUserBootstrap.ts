import { useCallback } from 'react';

import { useOnboardingPreload } from '@/content/preload';
import { UserApi } from '@/core/api';
import type { AuthFailure, AuthResult, AuthSuccess } from '@/core/identity';
import { useForgetOtherUser, useProfile } from '@/core/profile';
import { store } from '@/core/store';
import { useFeatures, useFetchExperimentVariants } from '@/core/toggles';
import type { ProfileRecord } from '@contract/profile';
import type { OnboardingData } from '@contract/profileRequests';

import { refreshUserState } from './initUser';
import { registerNewUser } from './registerNewUser';
import { beginSignUp, endSignUp, forgetTypedEmail, isSignUpUnfinished } from './unfinishedSignUp';

export type BootstrapResult =
  (AuthSuccess & { profile?: ProfileRecord; onboarding?: OnboardingData }) | AuthFailure;

/** A sign-up that broke off may have left an account that the service doesn't know yet. */
const isNew = async ({ isNewUser }: AuthSuccess) =>
  isNewUser ||
  isSignUpUnfinished() ||
  (await UserApi.isUserInitialized()).data?.initializationIsPending === true;

/** Runs after every sign-in: tells the REST service, the outside services and the app who the user is. */
export function useUserBootstrap() {
  const { hasLocalisation } = useFeatures();
  const fetchVariants = useFetchExperimentVariants();
  const forgetOtherUser = useForgetOtherUser();
  const { setProfile, updateProfile } = useProfile();
  const preload = useOnboardingPreload();

  return useCallback(
    async (result: AuthResult): Promise<BootstrapResult> => {
      if (!result.success) return result;
      const { userId } = result;
      await forgetOtherUser(userId);

      const isNewUser = await isNew(result);
      if (isNewUser) beginSignUp(userId);
      const { profile, onboarding } = isNewUser
        ? await registerNewUser(result, { hasLocalisation, fetchVariants })
        : { ...(await refreshUserState()), onboarding: undefined };
      if (profile) setProfile(profile);
      // For a new user, or on a new phone, not even the pairing code is known then.
      else if (!store.getState().profile.pairingCode) return { success: false };
      await updateProfile({ userId, hasAccount: true }, true);
      endSignUp();
      forgetTypedEmail();
      preload();
      return { ...result, isNewUser, profile, onboarding };
    },
    [hasLocalisation, fetchVariants, forgetOtherUser, setProfile, updateProfile, preload],
  );
}
