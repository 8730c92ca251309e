import { patch, path, post, put, get } from '@/core/requests';
import type {
  AnswerQuestionReply,
  AnswerQuestionRequest,
  ReactToQuestionRequest,
  ViewReply,
  ViewRequest,
} from '@contract/conversations';
import type {
  AnswerPackQuestionRequest,
  PackQuestionWriteReply,
  QuestionPackReply,
  QuestionPacksReply,
  ReactToPackQuestionRequest,
} from '@contract/questions';

const viewQuestion = (id: string) =>
  patch<ViewReply>(path('/questions/{id}', { id }), { viewed: true } satisfies ViewRequest);

export const QuestionsApi = {
  reply: (questionId: string, message: string) =>
    post<AnswerQuestionReply>('/questions', {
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
  all: () => get<QuestionPacksReply>('/questionPacks/'),

  today: () => get('/questionPacks/today'),

  get: (id: string) => get<QuestionPackReply>(path('/questionPacks/{id}', { id })),

  answer: (packId: string, questionId: string, message: string) =>
    post<PackQuestionWriteReply>('/questionPacks/answer', {
      packId,
      questionId,
      message,
    } satisfies AnswerPackQuestionRequest),

  editAnswer: (packId: string, questionId: string, message: string) =>
    post<PackQuestionWriteReply>('/questionPacks/edit', {
      packId,
      questionId,
      message,
    } satisfies AnswerPackQuestionRequest),

  reaction: (packId: string, questionId: string, reaction: string) =>
    put<PackQuestionWriteReply>('/questionPacks/reaction', {
      packId,
      questionId,
      reaction,
    } satisfies ReactToPackQuestionRequest),

  viewQuestion,
};
