import { get, patch, path, post, put } from '@/core/requests';
import type { ExerciseRecord } from '@contract/content';
import type { ViewReply, ViewRequest } from '@contract/conversations';
import type { AnswerExerciseRequest, ExerciseRequest } from '@contract/exercises';
import type {
  AnswerGameReply,
  AnswerGameRequest,
  CoupleGameAnswer,
  GameReply,
} from '@contract/games';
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
    patch<ViewReply>(path('/quiz/{id}', { id }), { viewed: true } satisfies ViewRequest),

  /** `score` is 1 to 5. */
  editQuestion: (quizId: string, questionId: string, score: number) =>
    patch<QuizAnswersReply>(path('/quiz/{quizId}/{questionId}', { quizId, questionId }), {
      score,
    } satisfies EditQuizAnswerRequest),
};

export const CoupleGamesApi = {
  get: (id: string) => get<GameReply>(path('/coupleGames/{id}', { id })),

  all: () => get('/coupleGames'),

  view: (id: string) =>
    patch<ViewReply>(path('/coupleGames/{id}/result', { id }), {
      viewed: true,
    } satisfies ViewRequest),

  answer: (id: string, answers: CoupleGameAnswer[]) =>
    post<AnswerGameReply>(path('/coupleGames/{id}', { id }), {
      answers,
    } satisfies AnswerGameRequest),
};

const postExercise = (action: 'seen' | 'complete' | 'suggest' | 'thank') => (exerciseId: string) =>
  post(`/tips/${action}/`, { exerciseId } satisfies ExerciseRequest);

export const TipsApi = {
  get: (id: string) => get<ExerciseRecord>(path('/tips/{id}', { id })),

  seen: postExercise('seen'),
  complete: postExercise('complete'),
  suggest: postExercise('suggest'),
  thank: postExercise('thank'),

  answer: (id: string, optionId: string) =>
    put(path('/tips/{id}/answer', { id }), { optionId } satisfies AnswerExerciseRequest),

  editAnswer: (id: string, optionId: string) =>
    patch(path('/tips/{id}/answer', { id }), { optionId } satisfies AnswerExerciseRequest),

  allTips: () => get('/tips'),
  recommended: () => get('/tips/recommended'),
  today: () => get('/tips/today'),
  status: (id: string) => get(path('/tips/{id}/status', { id })),
};
