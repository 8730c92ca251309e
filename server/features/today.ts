import { TodayItemType } from '../../contract/contentEnums';
import type { TodayReply } from '../../contract/progress';
import type { TodayItem } from '../../contract/today';
import { QUESTION_PACK_COLLECTION_ID } from '../../src/lib/config/contentIds';
import { collectionIdOf, FIRST_STEPS } from '../content/collections';
import { questionIdOf } from '../content/questions';
import type { Call } from '../http/Call';
import { route } from '../http/route';
import { challengeRecord } from './challenges';
import { gameRecord } from './conversations/games';
import { gameIdOf, quizIdOf } from './conversations/ofTheWeek';
import { questionRecord } from './conversations/questions';
import { quizRecord } from './conversations/quizzes';
import { toLists } from './library/collectionItems';
import { collectionOf, PREVIEW_SIZE } from './library/collections';
import { recommendation } from './library/recommendations';

const collectionEntry = (call: Call, id: string): TodayItem => ({
  type: TodayItemType.Collection,
  item: collectionOf(call, id, PREVIEW_SIZE),
});

/** This week's quiz and game: the quiz first, from Thursday on the game. Finished ones come last. */
function activities(call: Call): TodayItem[] {
  const quiz = quizRecord(call, quizIdOf(call));
  const game = gameRecord(call, gameIdOf(call));
  const isLateInWeek = [4, 5, 6, 0].includes(new Date(call.day).getUTCDay());
  const both: { isDone: boolean; entry: TodayItem }[] = [];
  if (quiz)
    both.push({
      isDone: quiz.userHappiness !== undefined,
      entry: { type: TodayItemType.Quiz, item: quiz },
    });
  if (game)
    both.push({
      isDone: game.hasUserAnswer,
      entry: { type: TodayItemType.CoupleGame, item: game },
    });
  if (isLateInWeek) both.reverse();
  return both.sort((a, b) => Number(a.isDone) - Number(b.isDone)).map(({ entry }) => entry);
}

/** The beginners' collection stays until all of it is answered. Another collection changes every day. */
function collections(call: Call): TodayItem[] {
  const { items } = collectionOf(call, FIRST_STEPS);
  const isBeginner = toLists(items).unansweredItems.length > 0;
  const ids = [QUESTION_PACK_COLLECTION_ID, collectionIdOf(call.day)];
  return (isBeginner ? [FIRST_STEPS, ...ids] : ids).map(id => collectionEntry(call, id));
}

/** What the feed may hold, in display order; whatever is missing is left out. */
function entries(call: Call): (TodayItem | undefined)[] {
  const question = questionRecord(call, questionIdOf(call.day));
  const { hasChallenges = true, hasRecommendedForYou = false } = call.me.capabilities ?? {};
  return [
    question && { type: TodayItemType.Question, item: question },
    { type: TodayItemType.NewDailyConversationBand, item: null },
    call.partner ? undefined : { type: TodayItemType.PairingCard, item: null },
    hasRecommendedForYou
      ? { type: TodayItemType.RecommendedForYou, item: recommendation(call) }
      : undefined,
    ...activities(call),
    hasChallenges ? { type: TodayItemType.Challenge, item: challengeRecord(call) } : undefined,
    ...collections(call),
  ];
}

export const todayRoutes = [
  route('GET', '/today', (call): TodayReply => ({
    today: entries(call).filter(entry => entry !== undefined),
  })),
];
