import { ConversationType } from '../../../contract/contentEnums';
import type {
  CoupleGameRecord,
  CoupleGameResults,
  GameGuess,
  GameQuestionRecord,
} from '../../../contract/games';
import { topicOf } from '../../content/areas';
import { gameIn } from '../../content/game';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/contentImage';
import { answersOf, conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import type { Answer } from '../../state/Couple';

export const gameKey = (id: string) => conversationKey(ConversationType.game, id);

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
