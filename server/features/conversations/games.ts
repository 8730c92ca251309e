import { z } from 'zod';

import { ConversationType } from '../../../contract/contentEnums';
import type { ViewReply } from '../../../contract/conversations';
import type {
  CoupleGameRecord,
  CoupleGameResults,
  GameGuess,
  GameQuestionRecord,
  AnswerGameReply,
  AnswerGameRequest,
  GameReply,
} from '../../../contract/games';
import { topicOf } from '../../content/areas';
import { gameIn, gameIds } from '../../content/game';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';
import { answersOf, conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import type { Answer } from '../../state/Couple';
import { storeAnswer, viewAnswer } from './answers';
import { View } from './questions';

const gameKey = (id: string) => conversationKey(ConversationType.game, id);

function guessOf(question: GameQuestionRecord, guesser: Answer, other: Answer): GameGuess {
  const textOf = (optionId: string) =>
    question.options.find(({ id }) => id === optionId)?.text ?? '';
  const guess = guesser.guesses?.[question.id] ?? '';
  const truth = other.choices?.[question.id] ?? '';
  return {
    correct: guess === truth,
    answerOptionId: guess,
    answerOptionPrompt: textOf(guess),
    correctAnswerOptionId: truth,
    correctAnswerOptionPrompt: textOf(truth),
  };
}

function resultsOf(
  questions: GameQuestionRecord[],
  mine: Answer,
  theirs: Answer,
): CoupleGameResults {
  const questionResults = questions.map(question => ({
    questionId: question.id,
    prompt: question.userPrompt.replace(/[{}]/g, ''),
    user: guessOf(question, mine, theirs),
    partner: guessOf(question, theirs, mine),
  }));
  return {
    userScore: questionResults.filter(({ user }) => user.correct).length,
    partnerScore: questionResults.filter(({ partner }) => partner.correct).length,
    total: questions.length,
    questionResults,
  };
}

export function gameRecord(call: Call, id: string): CoupleGameRecord | undefined {
  const found = gameIn(call.language, id);
  if (!found) return undefined;
  const { area, ...game } = found;
  const { mine, theirs } = answersOf(call, gameKey(id));
  return {
    id,
    ...game,
    image: contentImage(call, `games/${area.id}`),
    topic: topicOf(area),
    numberOfQuestions: game.questions.length,
    hasUserAnswer: mine !== undefined,
    hasPartnerAnswer: theirs !== undefined,
    hasNonViewedAnswer: mine !== undefined && theirs !== undefined && !theirs.viewed,
    bookmarked: isBookmarked(call.me, 'game', id),
    results: mine && theirs && resultsOf(game.questions, mine, theirs),
  };
}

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

  route('GET', '/coupleGames/{id}', (call): GameReply => ({ game: findGame(call) })),

  routeWithBody('POST', '/coupleGames/{id}', Answers, (call, { answers }): AnswerGameReply => {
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

  routeWithBody('PATCH', '/coupleGames/{id}/result', View, (call): ViewReply => ({
    updated: viewAnswer(call, gameKey(call.parameters.id)),
  })),
];
