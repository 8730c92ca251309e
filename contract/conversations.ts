import type { ConversationEntry, ConversationIdentity } from './contentConversations';
import type { FeedbackReason } from './contentEnums';
import type { QuestionRecord } from './contentQuestions';
import type { QuizRecord } from './contentQuizzes';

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
