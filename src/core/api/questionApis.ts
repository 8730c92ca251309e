import { patch, path, post, put, get } from '@/core/requests';
import type {
  AnswerQuestionAnswer,
  AnswerQuestionRequest,
  ReactToQuestionRequest,
  ViewAnswer,
  ViewRequest,
} from '@contract/conversations';
import type {
  AnswerPackQuestionRequest,
  PackQuestionWriteAnswer,
  QuestionPackAnswer,
  QuestionPacksAnswer,
  ReactToPackQuestionRequest,
} from '@contract/questions';

const viewQuestion = (id: string) =>
  patch<ViewAnswer>(path('/questions/{id}', { id }), { viewed: true } satisfies ViewRequest);

export const QuestionsApi = {
  reply: (questionId: string, message: string) =>
    post<AnswerQuestionAnswer>('/questions', {
      questionId,
      message,
    } satisfies AnswerQuestionRequest),

  edit: (questionId: string, message: string) =>
    post('/questions/edit', { questionId, message } satisfies AnswerQuestionRequest),

  react: (questionId: string, reaction: string) =>
    put('/questions/reaction', { questionId, reaction } satisfies ReactToQuestionRequest),

  view: viewQuestion,
};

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
