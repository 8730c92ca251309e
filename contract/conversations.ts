import type {
  ConversationRecommendationState,
  ConversationType,
  FeedbackReason,
} from './contentEnums';
import type { ExerciseRecord } from './exercises';
import type { CoupleGameRecord } from './games';
import type { PackQuestionRecord, QuestionRecord } from './questions';
import type { QuizRecord } from './quizzes';

export interface ConversationIdentity {
  id: string;
  type: ConversationType;
}

export type ConversationItem =
  QuestionRecord | QuizRecord | CoupleGameRecord | PackQuestionRecord | ExerciseRecord;

export interface ConversationEntry {
  identity: ConversationIdentity;
  /** The record of the identity's kind. */
  item: ConversationItem;
}

export interface ConversationRecommendation {
  userId: string;
  state: ConversationRecommendationState;
  /** Present in the states Valid and Invalid. */
  conversation?: ConversationEntry;
}

export interface TodaysConversationsAnswer {
  question?: QuestionRecord;
  quiz?: QuizRecord;
}

/** A reason as the user read it and as it counts. */
export interface RatingFeedback {
  tr: string;
  value: FeedbackReason;
}
export interface RateConversationRequest {
  /** True for a thumbs-up. */
  bringsUsTogether: boolean;
  feedback: (RatingFeedback | FeedbackReason)[];
}

export interface FetchConversationsRequest {
  identities: ConversationIdentity[];
}
export interface ConversationsAnswer {
  conversations: ConversationEntry[];
}

export interface AnswerQuestionRequest {
  questionId: string;
  message: string;
}
export interface AnswerQuestionAnswer {
  success: boolean;
}
export interface ReactToQuestionRequest {
  questionId: string;
  /** One emoji, set on the partner's answer. */
  reaction: string;
}

export interface ViewRequest {
  viewed: true;
}
export interface ViewAnswer {
  updated: boolean;
}

export interface SetConversationRatingRequest {
  conversationId: string;
  rating: number;
  categories: string[];
}

/** Whether the partner may be nudged about a conversation now. */
export interface NudgeRequestStatus {
  /** "enabled", or any other text when it has to wait. */
  status: string;
  disabledInSeconds: number;
  reason: string;
}
export interface NudgeAnswer {
  nudgeRequestStatus: NudgeRequestStatus;
}
