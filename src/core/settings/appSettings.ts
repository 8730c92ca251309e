import type { ConversationChannelsReply } from '@contract/chat';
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
  /** The app has received a push or link that this version doesn't support. */
  showUnsupportedModal: boolean;
  isFirstOpen: boolean;
  completedProfileChecklist: string[];
  visitedUsTab: boolean;
  hasScreenLockEnabled: boolean;
  /** Distinguishes a sign-out by the user from an expired session. */
  isManuallyLoggingOut: boolean;
  isConnectionMeterOnboardingCompleted: boolean;
  hasSeenInclusivityDisclaimerModal: boolean;
  /** The couple whose conversations all have a chat channel. */
  coupleBackfillData?: ConversationChannelsReply;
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
  /** Treat the profile as created today, or as many days ago as the name says. */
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

/**
 * Keys of single values that features store beside the settings. All of them belong to one user. If a new version
 * stores a value of another shape, give it a new key.
 */
export const ItemKeys = {
  /** The features last reported to the service. */
  reportedFeatures: 'stored_features_and_experiments',
  /** The experiments last handed to the messaging side of the service. The app uses them while its cache has none. */
  mirroredExperiments: 'persisted_experiments_before_crm',
  /** The user has answered the onboarding question before pairing. The follow-up hasn't been shown yet. */
  conversationInOnboarding: 'CONVERSATION_IN_ONBOARDING_KEY',
  /** What was entered during pairing but not sent yet. */
  pairingDraft: 'pairing_draft',
  /** The user who began a sign-up that may not be complete. */
  unfinishedSignUp: 'unfinished_sign_up',
  /** The current step of the onboarding, and what the user has chosen there. */
  onboardingProgress: 'onboarding_progress',
  /** When the app last failed to draw, and how often in a row. */
  failedToDraw: 'failed_to_draw',
  /** Answers of the onboarding that the service doesn't know yet. */
  unsentAnswers: 'unsent_answers',
  /** Chat messages that are written and not sent yet. */
  unsentMessages: 'unsent_chat_messages',
  /** What is typed in the couple's chat and not sent yet. */
  chatDraft: 'chat_draft',
  /** What is typed in the chats about conversations and not sent yet, by channel. */
  conversationDrafts: 'conversation_drafts',
  /** What is chosen in quizzes and games and not sent yet. */
  unsentPicks: 'unsent_picks',
  /** What was last searched for in the library. */
  searchTerm: 'search_term',
  /** The day on which the Today feed was last fetched. */
  feedDay: 'feed_day',
} as const;

/** Resets the settings that belong to one user. */
export const forgottenUserSettings: Partial<AppSettings> = {
  coupleBackfillData: undefined,
  zendeskEmail: undefined,
};
