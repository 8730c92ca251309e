import { get, path, post, put } from '@/core/requests';
import type {
  AnswerPackQuestionRequest,
  PackQuestionWriteAnswer,
  QuestionPackAnswer,
  QuestionPacksAnswer,
  ReactToPackQuestionRequest,
} from '@contract/questions';

import { viewQuestion } from './QuestionsApi';

export const QuestionPacksApi = {
  all: () => get<QuestionPacksAnswer>('/questionPacks/'),

  today: () => get('/questionPacks/today'),

  get: (id: string) => get<QuestionPackAnswer>(path('/questionPacks/{id}', { id })),

  answer: (packId: string, questionId: string, message: string) =>
    post<PackQuestionWriteAnswer>('/questionPacks/answer', {
      packId,
      questionId,
      message,
    } satisfies AnswerPackQuestionRequest),

  editAnswer: (packId: string, questionId: string, message: string) =>
    post<PackQuestionWriteAnswer>('/questionPacks/edit', {
      packId,
      questionId,
      message,
    } satisfies AnswerPackQuestionRequest),

  reaction: (packId: string, questionId: string, reaction: string) =>
    put<PackQuestionWriteAnswer>('/questionPacks/reaction', {
      packId,
      questionId,
      reaction,
    } satisfies ReactToPackQuestionRequest),

  viewQuestion,
};
