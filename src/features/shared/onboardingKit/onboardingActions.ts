/** Where the welcome page leads. */
export enum OnboardingActions {
  TO_LOGIN_SCREEN,
  TO_SIGNUP_SCREEN,
  TO_ONBOARDING,
}
