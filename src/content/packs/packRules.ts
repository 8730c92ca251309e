import type { PackQuestionRecord, QuestionPackRecord } from '@contract/content';

/** Updates a pack's counts after one of its questions has changed. */
export function recounted(pack: QuestionPackRecord): QuestionPackRecord {
  const answered = pack.questions.filter(({ hasUserAnswer }) => hasUserAnswer);
  return {
    ...pack,
    answeredQuestions: answered.length,
    finishedQuestions: answered.filter(({ hasPartnerAnswer }) => hasPartnerAnswer).length,
  };
}

/** Subtracts from the service's count, as that may include more than the questions of this record show. */
export const withOneViewed = (pack: QuestionPackRecord): QuestionPackRecord => ({
  ...pack,
  nonViewedAnswers: pack.nonViewedAnswers - 1,
  nonViewedPartnerAnswers: pack.nonViewedPartnerAnswers - 1,
});

export const withAnswerViewed =
  (viewed: boolean) =>
  (question: PackQuestionRecord): PackQuestionRecord => ({
    ...question,
    hasNonViewedAnswer: false,
    messages: question.messages.map(message =>
      message.fromUser ? message : { ...message, viewed },
    ),
  });

/** The share of a pack that is done; 0 for an empty pack. */
export const progressOf = (done: number, { totalQuestions }: { totalQuestions: number }) =>
  totalQuestions > 0 ? done / totalQuestions : 0;
