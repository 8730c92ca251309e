/** The pages that the welcome page can open. */
export enum OnboardingActions {
  TO_LOGIN_SCREEN,
  TO_SIGNUP_SCREEN,
  TO_ONBOARDING,
}
