import { z } from 'zod';

import type { ViewAnswer } from '../../../contract/conversations';
import type { AnswerGameAnswer, AnswerGameRequest, GameAnswer } from '../../../contract/games';
import { gameIds } from '../../content/game';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/Refusal';
import { route, routeWithBody } from '../../http/route';
import { storeAnswer, viewAnswer } from './answers';
import { gameKey, gameRecord } from './gameRecord';
import { View } from './questions';

const optionId = z.string().min(1);

const Answers: z.ZodType<AnswerGameRequest> = z.object({
  answers: z.array(
    z.object({
      questionId: z.string(),
      correctOptionId: optionId,
      guessOptionIdForPartner: optionId,
    }),
  ),
});

function findGame(call: Call<'id'>) {
  const game = gameRecord(call, call.parameters.id);
  if (!game) throw new Refusal(404, 'There is no such game');
  return game;
}

export const gameRoutes = [
  route('GET', '/coupleGames', call => ({
    games: gameIds.flatMap(id => gameRecord(call, id) ?? []),
  })),

  route('GET', '/coupleGames/{id}', (call): GameAnswer => ({ game: findGame(call) })),

  routeWithBody('POST', '/coupleGames/{id}', Answers, (call, { answers }): AnswerGameAnswer => {
    const { id, questions } = findGame(call);
    const choices = Object.fromEntries(answers.map(one => [one.questionId, one.correctOptionId]));
    const guesses = Object.fromEntries(
      answers.map(one => [one.questionId, one.guessOptionIdForPartner]),
    );
    if (!questions.every(question => question.id in choices))
      throw new Refusal(400, 'The game has more questions');
    storeAnswer(call, gameKey(id), { choices, guesses });
    return { results: { success: true, coupleGame: findGame(call) } };
  }),

  routeWithBody('PATCH', '/coupleGames/{id}/result', View, (call): ViewAnswer => ({
    updated: viewAnswer(call, gameKey(call.parameters.id)),
  })),
];
