import { get, patch, path, post } from '@/core/requests';
import type { ViewAnswer, ViewRequest } from '@contract/conversations';
import type {
  EditQuizAnswerRequest,
  QuizAnswersReply,
  QuizResponse,
  SendQuizRequest,
} from '@contract/quizzes';

export const QuizzesApi = {
  send: (quizId: string, responses: QuizResponse[]) =>
    post<QuizAnswersReply>('/quiz', { quizId, responses } satisfies SendQuizRequest),

  summary: () => get('/quiz/summary'),

  view: (id: string) =>
    patch<ViewAnswer>(path('/quiz/{id}', { id }), { viewed: true } satisfies ViewRequest),

  /** `score` is 1 to 5. */
  editQuestion: (quizId: string, questionId: string, score: number) =>
    patch<QuizAnswersReply>(path('/quiz/{quizId}/{questionId}', { quizId, questionId }), {
      score,
    } satisfies EditQuizAnswerRequest),
};
