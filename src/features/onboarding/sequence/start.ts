import type { OnboardingData } from '@contract/profileRequests';

/** What the pages learn of the sign-in, or of the recovery of an earlier one. */
export interface Start {
  onboarding?: OnboardingData;
  isNewUser: boolean;
}
