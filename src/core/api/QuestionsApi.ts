import { patch, path, post, put } from '@/core/requests';
import type {
  AnswerQuestionAnswer,
  AnswerQuestionRequest,
  ReactToQuestionRequest,
  ViewAnswer,
  ViewRequest,
} from '@contract/conversations';

export const viewQuestion = (id: string) =>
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
