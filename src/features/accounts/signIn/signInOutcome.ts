import { analytics } from '@/core/analytics';
import type { ProfileRecord } from '@contract/profile';
import type { OnboardingData } from '@contract/profileRequests';

import { isAppleSignInCancelled } from '../providers/apple';
import { isGoogleSignInCancelled } from '../providers/google';
import type { BootstrapResult } from '../session/useUserBootstrap';

export type SignInMethod = 'email' | 'google' | 'apple';

/** What a sign-in passes to the page that shows it. `onboarding` is there for new users only. */
export interface SignInOutcome {
  isNewUser: boolean;
  profile?: ProfileRecord;
  onboarding?: OnboardingData;
}

type Success = Extract<BootstrapResult, { success: true }>;

export const toOutcome = ({ isNewUser, profile, onboarding }: Success): SignInOutcome => ({
  isNewUser,
  profile,
  onboarding,
});

export const trackSignIn = (isNewUser: boolean, source: string, method: SignInMethod) =>
  void analytics.track(isNewUser ? 'signup_completed' : 'login_completed', { source, method });

/** The user closed the dialog of Google or Apple, and needs no alert. */
export const isCancelled = (code: string | undefined) =>
  isGoogleSignInCancelled(code) || isAppleSignInCancelled(code);
