import { RouteNames } from './routeNames';
import type { RouteActions } from './routeParams';

/** The user's account: sign-in, settings and the legal pages. */
export const accountDestinations = ({ navigate, navigateInside }: RouteActions) => ({
  goToLogin: (source?: string, hideCloseButton?: boolean) =>
    navigate(RouteNames.Login, { source, hideCloseButton }),
  goToCreateAccount: (source?: string) => navigate(RouteNames.CreateAccount, { source }),

  goToSettings: () => navigate(RouteNames.Settings),
  goToSettingsSwitchLanguage: (source?: string) =>
    navigateInside(RouteNames.Settings, {
      screen: RouteNames.SwitchLanguage,
      params: { source },
      initial: false,
    }),
  goToSwitchLanguage: () => navigate(RouteNames.SwitchLanguage),
  goToAboutYou: () => navigate(RouteNames.AboutYou),
  goToAboutYourRelationship: () => navigate(RouteNames.AboutYourRelationship),
  goToAboutRelationshipInterests: () => navigate(RouteNames.AboutRelationshipInterests),
  goToAboutYourTopics: () => navigate(RouteNames.AboutYourTopics),
  goToAboutYourSituations: () => navigate(RouteNames.AboutYourSituations),
  goToAboutYouForm: (source?: string) => navigate(RouteNames.AboutYouForm, { source }),
  goToAboutYourRelationshipForm: (source?: string) =>
    navigate(RouteNames.AboutYourRelationshipForm, { source }),
  goToGetInTouch: () => navigate(RouteNames.GetInTouch),
  goToScreenLock: () => navigate(RouteNames.ScreenLock),
  goToSettingsResetPassword: () => navigate(RouteNames.SettingsResetPassword),
  goToNotificationPreferences: () => navigate(RouteNames.NotificationPreferences),
  goToDeleteAccount: () => navigate(RouteNames.DeleteAccount),

  goToTerms: () => navigate(RouteNames.TermsAndConditions),
  goToPrivacy: () => navigate(RouteNames.PrivacyPolicy),
  /** For the debug tools, which are in a drawer beside the app. */
  goToGallery: () => navigateInside(RouteNames.App, { screen: RouteNames.ComponentGallery }),

  goToProfile: () => navigate(RouteNames.Profile),
  goToNotifications: () => navigate(RouteNames.Notifications),
  goToBiometricsSplash: (source?: string) => navigate(RouteNames.BiometricsSplash, { source }),
});
