import type { Capabilities } from '@contract/user';

import type { FeatureRecord } from './features';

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

/** What the service is told that this client can do for this user. */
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
