import {
  ConversationType,
  type ConversationItem,
  type CoupleGameRecord,
  type ExerciseRecord,
  type ExerciseStatus,
  type PackQuestionRecord,
  type QuestionMessage,
  type QuestionRecord,
  type QuizRecord,
} from '@contract/content';

export type ConversationAnswerState =
  'unanswered' | 'user_answered' | 'partner_answered' | 'couple_answered';

const stateOf = (user: boolean, partner: boolean): ConversationAnswerState => {
  if (partner) return user ? 'couple_answered' : 'partner_answered';
  return user ? 'user_answered' : 'unanswered';
};

export const getQuestionState = (
  question?: Pick<QuestionRecord, 'hasUserAnswer' | 'hasPartnerAnswer'>,
) => stateOf(Boolean(question?.hasUserAnswer), Boolean(question?.hasPartnerAnswer));

export const getQuizState = stateOf;

export const getExerciseState = (status?: ExerciseStatus) =>
  status && stateOf(Boolean(status.user.answer), Boolean(status.partner?.answer));

/** 0 is a valid result. */
const isPresent = (value: unknown) => value !== undefined && value !== null;

/** Who has answered, whatever the kind. */
export function getAnswers(item: ConversationItem, type: ConversationType) {
  if (type === ConversationType.quiz) {
    const { userHappiness, partnerHappiness } = item as QuizRecord;
    return { user: isPresent(userHappiness), partner: isPresent(partnerHappiness) };
  }
  if (type === ConversationType.tip) {
    const { status } = item as ExerciseRecord;
    return { user: Boolean(status?.user.answer), partner: Boolean(status?.partner?.answer) };
  }
  const question = item as QuestionRecord | PackQuestionRecord | CoupleGameRecord;
  return { user: Boolean(question.hasUserAnswer), partner: Boolean(question.hasPartnerAnswer) };
}

interface TextAnswers {
  hasUserAnswer: boolean;
  messages: QuestionMessage[];
}

/**
 * The service sends the partner's text only after it has received the user's answer. So an answer that is
 * still being sent doesn't reveal anything yet.
 */
export const isPartnerAnswerOpen = ({ hasUserAnswer, messages }: TextAnswers) =>
  hasUserAnswer && messages.some(({ fromUser, text }) => !fromUser && text);

/** Both have answered, which opens the conversation's chat. */
export function getIsAnswered({ item, type }: { item?: ConversationItem; type: ConversationType }) {
  if (!item) return false;
  if (type === ConversationType.question || type === ConversationType.pack_question)
    return isPartnerAnswerOpen(item as TextAnswers & ConversationItem);
  const { user, partner } = getAnswers(item, type);
  return user && partner;
}
