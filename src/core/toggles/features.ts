import { android } from '@/lib/config';
import type { ExperimentFeatures } from '@/services/experiments';
import type { Capabilities } from '@contract/user';

/** The defaults, which an experiment or an override can change. */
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

type FeatureToggles = typeof DefaultFeatureToggleValues;

type Switches = FeatureToggles & ExperimentFeatures;

interface ComputedFeatures {
  hasChallenges: boolean;
  hasConnectionMeter: boolean;
  hasWelcomeBundle: boolean;
}

export type FeatureRecord = Switches & ComputedFeatures;

/** What can be switched on this device, by the debug tools and by tests. */
export type FeatureOverrides = Partial<Record<keyof Switches, boolean>>;

export type Features = FeatureRecord & {
  /** The user's experiments aren't known yet. */
  experimentsLoading: boolean;
};

export const getComputedFeatures = (switches: Switches): ComputedFeatures => ({
  hasChallenges: !switches.isConnectionMeterUntwained && !switches.isConnectionMeterTreatment,
  hasConnectionMeter: Boolean(switches.isConnectionMeterTreatment),
  hasWelcomeBundle: Boolean(switches.isWelcomeBundleTreatment),
});

/** An experiment replaces the toggle of the same name. */
export function generateFeatures(experiments: ExperimentFeatures): FeatureRecord {
  const switches = { ...DefaultFeatureToggleValues, ...experiments };
  return { ...switches, ...getComputedFeatures(switches) };
}

export const DefaultCapabilities: Capabilities = {
  hasCoupleGames: true,
  hasChat: true,
  hasNudges: true,
  hasServerStreaks: true,
  hasIterableSupport: false,
  hasProfileUserInformationV2: true,
  hasAmplitudeConversationAnsweredBackend: true,
  hasChatWithinConversation: true,
  hasConnectionMeter: false,
  hasChallenges: true,
  hasBrazeSdk: true,
  hasBrazePushNotifications: false,
  hasWelcomeBundle: false,
  hasRecommendedForYou: false,
  hasCoupleChatOnDiscuss: true,
  hasGuidedConversations: false,
  hasGuidedPacks: false,
};

/** The features that the app supports for this user, as the service needs them. */
export const getCapabilities = (features: FeatureRecord): Capabilities => ({
  ...DefaultCapabilities,
  hasConnectionMeter: features.hasConnectionMeter,
  hasChallenges: features.hasChallenges,
  hasBrazeSdk: features.hasBrazeSdk,
  hasBrazePushNotifications: features.hasBrazePushNotifications,
  hasWelcomeBundle: features.hasWelcomeBundle,
  hasRecommendedForYou: features.hasRecommendedForYou,
  hasGuidedConversations: features.hasGuidedConversations,
  hasGuidedPacks: features.hasGuidedPacks,
});
