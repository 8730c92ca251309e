import { get, patch, path, post } from '@/core/requests';
import type { ViewAnswer, ViewRequest } from '@contract/conversations';
import type {
  AnswerGameAnswer,
  AnswerGameRequest,
  CoupleGameAnswer,
  GameAnswer,
} from '@contract/games';

export const CoupleGamesApi = {
  get: (id: string) => get<GameAnswer>(path('/coupleGames/{id}', { id })),

  all: () => get('/coupleGames'),

  view: (id: string) =>
    patch<ViewAnswer>(path('/coupleGames/{id}/result', { id }), {
      viewed: true,
    } satisfies ViewRequest),

  answer: (id: string, answers: CoupleGameAnswer[]) =>
    post<AnswerGameAnswer>(path('/coupleGames/{id}', { id }), {
      answers,
    } satisfies AnswerGameRequest),
};
