import type { SignInOutcome } from '@/features/accounts';

/** Somebody who has been here before and whom no page has anything to ask. */
export const isOnboarded = (
  { isNewUser, profile, onboarding }: SignInOutcome,
  hasPrompted: boolean,
): boolean =>
  hasPrompted &&
  !isNewUser &&
  !onboarding?.needsMarketingConsent &&
  Boolean(profile?.pairingCompleted && profile.attribution);
