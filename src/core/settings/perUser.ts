import type { AppSettings } from './appSettings';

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
