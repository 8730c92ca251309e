import { FeedbackReason } from '@contract/content';

/** A reason to choose after a thumbs-down: the key of its text and the value that counts. */
export interface FeedbackOption {
  tr: `conversations.conversation_ratings_feedback_${FeedbackReason}`;
  value: FeedbackReason;
}

const everyReason = (): FeedbackOption[] =>
  Object.values(FeedbackReason).map(value => ({
    tr: `conversations.conversation_ratings_feedback_${value}`,
    value,
  }));

export const GamesFeedbackOptions = everyReason();
export const QuestionsPackFeedbackOptions = everyReason();
export const QuestionsFeedbackOptions = everyReason();
export const QuizzesFeedbackOptions = everyReason();
export const TipsFeedbackOptions = everyReason();
