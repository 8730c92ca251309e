import type { ConversationChannelsAnswer } from '@contract/chat';
import type { MirroredSettings } from '@contract/user';

/** What is remembered on this device: preferences, things seen once, switches of the debug tools. */
export type AppSettings = Required<MirroredSettings> & {
  notificationsPermissionsAccepted: boolean;
  notificationsPermissionsRequested: boolean;
  notificationsLastSeen: number;
  userId: string | null;
  /** The address that a user without an account gave to the help centre. */
  zendeskEmail?: string;
  seenPrivacyDisclaimerDailyQuestion: boolean;
  /** A push or link came that this version doesn't know. */
  showUnsupportedModal: boolean;
  isFirstOpen: boolean;
  completedProfileChecklist: string[];
  visitedUsTab: boolean;
  hasScreenLockEnabled: boolean;
  /** Tells a wanted sign-out from an expired session. */
  isManuallyLoggingOut: boolean;
  isConnectionMeterOnboardingCompleted: boolean;
  hasSeenInclusivityDisclaimerModal: boolean;
  /** The couple whose conversation channels are complete. */
  coupleBackfillData?: ConversationChannelsAnswer;
  /** When the satisfaction survey and the rating prompt were last shown, in milliseconds. */
  npsLastShown?: number;
  ratingsPromptShownTimestamp?: number;
  ratingsPromptShownAppVersion?: string;
  lastKnownPushToken?: string;
  lastKnownPushTokenSaved?: number;
} & DebugSettings;

interface DebugSettings {
  debugNotifications: boolean;
  debugChat: boolean;
  showAllCourses: boolean;
  debugDrawerOverride: boolean;
  /** Days by which the service's content is moved ahead; 0 is off. */
  previewConversationsOffset: number;
  adjustEnvironmentSandbox: boolean;
  /** Treat the profile as created now, or as many days ago as the name says. */
  overrideD0: boolean;
  overrideD1?: boolean;
  overrideD8?: boolean;
  overrideD14: boolean;
  featureToggleOverrides: Record<string, boolean>;
  pseudolocalizationEnabled?: boolean;
  npsOverride?: boolean;
}

export const defaultSettings: AppSettings = {
  onboardingFinished: false,
  notificationsPermissionsAccepted: false,
  notificationsPermissionsRequested: false,
  notificationsLastSeen: 0,
  userId: null,
  applicationRatingSubmitted: false,
  lastRatingShown: 0,
  seenPrivacyDisclaimerDailyQuestion: false,
  showUnsupportedModal: false,
  isFirstOpen: true,
  completedProfileChecklist: [],
  visitedUsTab: false,
  hasScreenLockEnabled: false,
  isManuallyLoggingOut: false,
  isConnectionMeterOnboardingCompleted: false,
  hasSeenInclusivityDisclaimerModal: false,
  debugNotifications: false,
  debugChat: false,
  showAllCourses: false,
  debugDrawerOverride: false,
  previewConversationsOffset: 0,
  adjustEnvironmentSandbox: false,
  overrideD0: false,
  overrideD14: false,
  featureToggleOverrides: {},
};

/** Single values that features keep beside the settings. All of them are about one user. */
export const ItemKeys = {
  /** The features last reported to the service. */
  reportedFeatures: 'stored_features_and_experiments',
  /** The experiments last handed to the messaging side of the service. */
  mirroredExperiments: 'persisted_experiments_before_crm',
  /** The onboarding question was answered before pairing, and its follow-up is still to come. */
  conversationInOnboarding: 'CONVERSATION_IN_ONBOARDING_KEY',
  /** Typed and not yet sent on the way to a partner. */
  pairingDraft: 'pairing_draft',
  /** Who has begun to sign up and isn't known to have finished. */
  unfinishedSignUp: 'unfinished_sign_up',
  /** How far the user has come in the onboarding, and what they have chosen there. */
  onboardingProgress: 'onboarding_progress',
  /** When the app last failed to draw. */
  failedToDraw: 'failed_to_draw',
  /** Answers of the onboarding that the service doesn't know yet. */
  unsentAnswers: 'unsent_answers',
  /** Chat messages that are written and not sent yet. */
  unsentMessages: 'unsent_chat_messages',
  /** What is chosen in quizzes and games and not sent yet. */
  unsentPicks: 'unsent_picks',
} as const;

/** Lays the settings that are about one user back to their defaults. */
export const forgottenUserSettings: Partial<AppSettings> = {
  coupleBackfillData: undefined,
  zendeskEmail: undefined,
};
