import { useCallback, useMemo } from 'react';

import { useOnboardingPreload } from '@/content/preload';
import { mapVariantsToFeatures } from '@/core/analytics';
import { ProfileApi, UserApi } from '@/core/api';
import {
  createOrSignIn,
  signIn,
  type AuthFailure,
  type AuthResult,
  type AuthSuccess,
} from '@/core/identity';
import { logError } from '@/core/logging';
import { replyOr, registerUser } from '@/core/outsideServices';
import { useForgetOtherUser, useProfile } from '@/core/profile';
import { store } from '@/core/store';
import { findBestAvailableLanguage } from '@/core/texts';
import {
  generateFeatures,
  getCapabilities,
  useFeatures,
  useFetchExperimentVariants,
} from '@/core/toggles';
import { getTimezone } from '@/lib/locale';
import { identityService } from '@/services/identity';
import type { ProfileRecord } from '@contract/profile';
import type { OnboardingData } from '@contract/profileRequests';

import { acceptMarketingConsent } from '../consent/marketingConsent';
import { forgetTypedEmail } from '../fields/typedEmail';
import * as apple from '../providers/apple';
import * as google from '../providers/google';
import { beginSignUp, endSignUp, isSignUpUnfinished } from './unfinishedSignUp';

/**
 * The welcome page doesn't need this code, so it is loaded with the first
 * sign-in. That fails without a network.
 */
const loadSession = () =>
  import('./initUser').catch(error => {
    logError(error, 'Could not load what signs in');
    return undefined;
  });

/** Loads all code for signing in, which is large, before the user has typed a password. */
export const preloadSignIn = () =>
  Promise.all([identityService.preload(), loadSession(), import('expo-device')]);

type Session = NonNullable<Awaited<ReturnType<typeof loadSession>>>;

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
      const session = await loadSession();
      if (!session) return { success: false };
      const { profile, onboarding } = isNewUser
        ? await registerNewUser(result, { ...session, hasLocalisation, fetchVariants })
        : { ...(await session.refreshUserState()), onboarding: undefined };
      if (isNewUser && profile) setProfile(profile);
      // Without a profile from this or an earlier sign-in, the app can't be used.
      if (!store.getState().profile.pairingCode) return { success: false };
      await updateProfile({ userId, hasAccount: true }, true);
      endSignUp();
      forgetTypedEmail();
      preload();
      return { ...result, isNewUser, profile, onboarding };
    },
    [hasLocalisation, fetchVariants, forgetOtherUser, setProfile, updateProfile, preload],
  );
}

interface Options extends Pick<Session, 'initUser'> {
  hasLocalisation: boolean;
  fetchVariants: ReturnType<typeof useFetchExperimentVariants>;
}

/** Registers a new user with the service and the outside services, in the order that they need. */
async function registerNewUser(
  { userId, email }: AuthSuccess,
  { initUser, hasLocalisation, fetchVariants }: Options,
) {
  const { data: location } = await UserApi.getGeoLocalization();
  const { country, region } = location?.geoIp ?? {};
  const properties = {
    ...(location?.geoIp && { geoIpCountry: country, geoIpRegion: region }),
    firstTimeZone: getTimezone(),
  };
  const language = findBestAvailableLanguage(hasLocalisation);
  const { variants, crmExperiments } = await replyOr(
    { variants: {}, crmExperiments: {} },
    fetchVariants(userId, properties),
    'fetchVariants',
  );
  await registerUser(userId, email, language, crmExperiments);

  const capabilities = getCapabilities(generateFeatures(mapVariantsToFeatures(variants)));
  const [{ profile }, { data: onboarding }] = await Promise.all([
    initUser(capabilities),
    ProfileApi.onboarding(),
  ]);
  if (profile && onboarding?.needsMarketingConsent === false) await acceptMarketingConsent('usa');
  return { profile, onboarding };
}

/** Every sign-in method, including the steps that follow it. */
export function useSignUpOrSignIn() {
  const bootstrap = useUserBootstrap();
  return useMemo(
    () => ({
      signInWithEmail: async (email: string, password: string) =>
        bootstrap(await signIn(email, password)),
      signUpOrSignInWithEmail: async (email: string, password: string) =>
        bootstrap(await createOrSignIn(email, password)),
      signUpOrSignInWithApple: async () => bootstrap(await apple.signIn()),
      signUpOrSignInWithGoogle: async () => bootstrap(await google.signIn()),
    }),
    [bootstrap],
  );
}
