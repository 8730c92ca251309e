import { recording } from './recording';
import { getPlainStore } from './storage';

/** What a user was assigned, by flag. */
export interface Variants {
  readonly [flag: string]: { readonly value?: string } | undefined;
}

export interface ExperimentUser {
  user_id: string | null;
  user_properties: object;
}

/** Assigns users to variants. The last reply is stored and available after a restart. */
export interface ExperimentService {
  start(settings: { deploymentKey: string; serverUrl?: string }): void;
  fetch(user: ExperimentUser): Promise<void>;
  all(): Variants;
}

/**
 * The local variants: all features are on. Where a test compares two designs, the established one is used.
 */
const assigned: Variants = {
  localisation: { value: 'on' },
  bookmarks: { value: 'on' },
  'guided-conversations': { value: 'on' },
  'guided-packs': { value: 'on' },
};

const KEY = 'experiments.variants';

export const storeVariants = (variants: Variants) =>
  getPlainStore().set(KEY, JSON.stringify(variants));

const readVariants = (): Variants => {
  try {
    return JSON.parse(getPlainStore().getString(KEY) ?? '{}') as Variants;
  } catch {
    return {};
  }
};

export const experiments: ExperimentService = recording('experiments', {
  start() {},
  fetch: async () => storeVariants(assigned),
  all: readVariants,
});

/**
 * The variant that turns on each feature, as "flag/variant" with the flag's key at the experiment service.
 */
export const Experiments = {
  /** The debug drawer outside development builds. */
  hasDebugDrawer: 'app-debug-capabilities/on',
  /** Hides the pairing button of the Today header. */
  hasPairingPendingTask: 'pairing-pending-task/treatment',
  hasLocalisation: 'localisation/on',
  hasBookmarks: 'bookmarks/on',
  hasGuidedConversations: 'guided-conversations/on',
  hasGuidedPacks: 'guided-packs/on',
  isConnectionMeterTreatment: 'connection-meter/treatment',
  isConnectionMeterUntwained: 'connection-meter/new-untwained',
  hasBrazePushNotifications: 'hasbrazepushnotifications/on',
  isWelcomeBundleTreatment: 'welcome-bundle/treatment',
  /** Onboarding asks for conversation preferences instead of topics. */
  hasRecommendedForYou: 'recommended-for-you/treatment',
  /** The pairing flow for users who come from an invitation link. */
  hasDeferredDeeplinking: 'deferred-deeplinking/treatment',
  hasNewSwiperComponent: 'new-swiper-onboarding/treatment',
  /** A question to answer inside the pairing flow. */
  hasConversationInOnboarding: 'conversationonboarding/treatment',
  hasSignupRedesign: 'signup-redesign/treatment',
  hasConfirmationOnSkippingNotifications: 'confirm-on-skipping-notifications/treatment',
  /** The help centre knows the user by a signed token. */
  hasZendeskJWTAuthentication: 'zendesk-jwt-auth/on',
} as const;

export type ExperimentFeature = keyof typeof Experiments;

/** Has a value for every feature. */
export type ExperimentFeatures = Record<ExperimentFeature, boolean>;

const features = Object.keys(Experiments) as ExperimentFeature[];

/** Used while the user's variants aren't known. */
export const DefaultExperimentsValues = Object.fromEntries(
  features.map(feature => [feature, feature === 'hasLocalisation']),
) as ExperimentFeatures;
