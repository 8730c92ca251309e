import { useCallback, useEffect, useRef } from 'react';

import { QuizzesApi } from '@/core/api';
import type { PrefetchDescriptor } from '@/core/cache';
import { confirmed, RequestError } from '@/core/requests';
import { D0_QUIZ_ID } from '@/lib/config';
import { useEffectEvent } from '@/lib/hooks';
import { withChanged } from '@/lib/utils';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManagerTriggers } from '@/navigation/postActivity';
import type { QuizRecord, QuizQuestionRecord } from '@contract/content';
import type { QuizResponse, QuizAnswerResult, QuizAnswersReply } from '@contract/quizzes';

import { useBookmarkButton } from './bookmarks';
import { sources, useChangeItem, useOpenedItem, verified } from './items';
import { useIncrementSummary } from './summary';

/** The welcome quiz, which all couples get first. */
export const D0QUIZ_PREFETCH: PrefetchDescriptor<QuizRecord> = {
  key: sources.quiz.key(D0_QUIZ_ID),
  fetcher: () => sources.quiz.fetch(D0_QUIZ_ID),
};

/** Marks the results as seen, once, after the quiz was fetched. */
function useMarkViewed(quiz: QuizRecord | undefined, isValidating: boolean) {
  const changeItem = useChangeItem();
  const isChecked = useRef(false);
  const check = useEffectEvent(async ({ id, partnerHappiness, viewed }: QuizRecord) => {
    isChecked.current = true;
    if (partnerHappiness === undefined || viewed) return;
    const { data } = await QuizzesApi.view(id);
    if (data?.updated) await changeItem('quiz', id, { to: () => ({ viewed: true }) });
  });
  useEffect(() => {
    if (quiz && !isValidating && !isChecked.current) void check(quiz);
  }, [quiz, isValidating]);
}

const isAnswered = ({ userHappiness }: QuizRecord) => userHappiness !== undefined;

/** Sends the answers and resolves to whether that worked. If not, it shows an alert and changes nothing. */
function useSubmitResponses(quizId?: string) {
  const changeItem = useChangeItem();
  const incrementSummary = useIncrementSummary();
  const { quizCompleted } = useModalManagerTriggers();
  const showErrorAlert = useShowErrorAlert();
  return useCallback(
    async (responses: QuizResponse[]) => {
      if (!quizId) return false;
      const { data, item, error } = await verified(
        confirmed(QuizzesApi.send(quizId, responses)),
        'quiz',
        quizId,
        isAnswered,
      );
      if (error) {
        showErrorAlert({ source: 'quiz_response', error });
        return false;
      }
      void changeItem('quiz', quizId, {
        // A copy that already has the user's answers is newer than this reply, and may have the partner's.
        to: quiz => (isAnswered(quiz) ? {} : { ...(data ? withAnswers(data)(quiz) : item) }),
      });
      incrementSummary('userQuizCount');
      void quizCompleted();
      return true;
    },
    [quizId, changeItem, incrementSummary, quizCompleted, showErrorAlert],
  );
}

export function useQuiz(id?: string) {
  const { item: quiz, error, loading, isValidating, refresh } = useOpenedItem('quiz', id);
  useMarkViewed(quiz, isValidating);
  const submitResponses = useSubmitResponses(quiz?.id);

  const bookmark = useBookmarkButton({ item: quiz, itemType: 'quiz', source: 'quiz' });
  return { quiz, error, loading, isValidating, refresh, submitResponses, bookmark };
}

/** Changes one of the answers that the user has sent. Throws if the service refuses. */
export function useEditQuizQuestionAnswer() {
  const changeItem = useChangeItem();
  return useCallback(
    async ({
      quizId,
      questionId,
      score,
    }: {
      quizId: string;
      questionId: string;
      score: number;
    }) => {
      const hasArrived = ({ quizQuestions }: QuizRecord) =>
        quizQuestions.find(({ id }) => id === questionId)?.userAnswer === score;
      const request = confirmed(QuizzesApi.editQuestion(quizId, questionId, score));
      const result = await verified(request, 'quiz', quizId, hasArrived);
      if (result.error !== undefined) throw new RequestError(result.error, result);
      const { data, item } = result;
      const to = data ? withChangedAnswer(data, questionId) : () => ({ ...item });
      await changeItem('quiz', quizId, { to });
    },
    [changeItem],
  );
}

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

/** If the reply has no entry for the statement, its answers stay as they are. */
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
