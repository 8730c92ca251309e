import type { ConversationRecommendationState, ConversationType } from './contentEnums';
import type { ExerciseRecord } from './contentExercises';
import type { CoupleGameRecord } from './contentGames';
import type { PackQuestionRecord, QuestionRecord } from './contentQuestions';
import type { QuizRecord } from './contentQuizzes';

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
