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
  /** The item that the identity refers to. */
  item: ConversationItem;
}

export interface ConversationRecommendation {
  userId: string;
  state: ConversationRecommendationState;
  /** Present in the states Valid and Invalid. */
  conversation?: ConversationEntry;
}

export interface TodaysConversationsReply {
  question?: QuestionRecord;
  quiz?: QuizRecord;
}

/** `tr` is the text that the user saw, `value` the reason it stands for. */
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
export interface ConversationsReply {
  conversations: ConversationEntry[];
}

export interface AnswerQuestionRequest {
  questionId: string;
  message: string;
}
export interface AnswerQuestionReply {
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
export interface ViewReply {
  updated: boolean;
}

export interface SetConversationRatingRequest {
  conversationId: string;
  rating: number;
  categories: string[];
}

/** Whether the partner may be nudged about a conversation now. */
export interface NudgeRequestStatus {
  /** "enabled" if the user may nudge now; any other text means that they have to wait. */
  status: string;
  disabledInSeconds: number;
  reason: string;
}
export interface NudgeReply {
  nudgeRequestStatus: NudgeRequestStatus;
}
