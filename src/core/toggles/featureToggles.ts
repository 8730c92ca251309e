import { android } from '@/lib/config';

/** What this build does unless an experiment or an override says otherwise. */
export const DefaultFeatureToggleValues = {
  hasBookmarks: false,
  hasGuidedConversations: false,
  hasGuidedPacks: false,
  hasNotificationsPermissions: !android(),
  /** The card for users without an account. */
  hasCreateAccount: true,
  hasChat: true,
  /** Share buttons, and the banners once both partners have answered. */
  hasSharing: true,
  hasConversationRatings: true,
  /** The prompt to rate the app in the store. */
  hasRatingPopup: true,
  /** The satisfaction survey. */
  hasNps: true,
  /** The search field of the explore tab. */
  hasSearch: true,
  hasEditQuizAnswerButton: true,
  hasNudges: true,
  hasOneSignalSdk: true,
  hasIterableSdk: false,
  hasIterableNotifications: false,
  hasIterableIAMs: false,
  hasBrazeSdk: true,
  hasAnonAuthentication: false,
};

export type FeatureToggles = typeof DefaultFeatureToggleValues;
