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

/** Assigns users to variants; what was fetched last is there again after a restart. */
export interface ExperimentService {
  start(settings: { deploymentKey: string; serverUrl?: string }): void;
  fetch(user: ExperimentUser): Promise<void>;
  all(): Variants;
}

/** Everything that a user can open is on; of two designs of the same thing the settled one shows. */
const assigned: Variants = {
  localisation: { value: 'on' },
  bookmarks: { value: 'on' },
  'guided-conversations': { value: 'on' },
  'guided-packs': { value: 'on' },
};

const KEY = 'experiments.variants';

const readVariants = (): Variants => {
  try {
    return JSON.parse(getPlainStore().getString(KEY) ?? '{}') as Variants;
  } catch {
    return {};
  }
};

export const experiments: ExperimentService = recording('experiments', {
  start() {},
  async fetch() {
    getPlainStore().set(KEY, JSON.stringify(assigned));
  },
  all: readVariants,
});

/**
 * Which variant of which experiment turns a feature on: the flag's key at the experiment service, a
 * slash, the variant.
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
  /** The pairing flow that links lead into. */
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

/** Always complete: one value for every row of the table. */
export type ExperimentFeatures = Record<ExperimentFeature, boolean>;

const features = Object.keys(Experiments) as ExperimentFeature[];

/** What holds while nothing is known of the user's variants. */
export const DefaultExperimentsValues = Object.fromEntries(
  features.map(feature => [feature, feature === 'hasLocalisation']),
) as ExperimentFeatures;
