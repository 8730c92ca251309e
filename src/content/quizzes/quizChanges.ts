import { withChanged } from '@/lib/utils';
import type { QuizQuestionRecord, QuizRecord } from '@contract/content';
import type { QuizAnswerResult, QuizAnswersReply } from '@contract/quizzes';

const answersIn = (result?: QuizAnswerResult): Partial<QuizQuestionRecord> => ({
  userAnswer: result?.userResponse,
  userAnswerEdited: result?.userResponseEdited,
  partnerAnswer: result?.partnerResponse,
  partnerAnswerEdited: result?.partnerResponseEdited,
});

/**
 * The reply to a submission has an entry for each statement, in the same order; without one neither partner
 * has answered it.
 */
export const withAnswers =
  ({ responses, ...outcome }: QuizAnswersReply) =>
  (quiz: QuizRecord): QuizRecord => ({
    ...quiz,
    ...outcome,
    quizQuestions: quiz.quizQuestions.map((question, index) => ({
      ...question,
      ...answersIn(responses[index]),
      area: responses[index]?.area,
    })),
  });

/** Without an entry for the statement in the reply, nothing has changed. */
export const withChangedAnswer =
  ({ responses, ...outcome }: QuizAnswersReply, questionId: string) =>
  (quiz: QuizRecord): QuizRecord => {
    const result = responses.find(response => response.questionId === questionId);
    if (!result) return quiz;
    const { area } = result;
    return {
      ...quiz,
      ...outcome,
      quizQuestions: quiz.quizQuestions.map(question =>
        question.id === questionId
          ? withChanged(question, { ...answersIn(result), ...(area !== undefined && { area }) })
          : question,
      ),
    };
  };
