import { TodayItemType } from '../../contract/contentEnums';
import type { TodayItem } from '../../contract/contentToday';
import type { TodayAnswer } from '../../contract/progress';
import { QUESTION_PACK_COLLECTION_ID } from '../../src/lib/config/contentIds';
import { collectionIdOf } from '../content/collections';
import { questionIdOf } from '../content/questions';
import type { Call } from '../http/Call';
import { route } from '../http/route';
import { challengeRecord } from './challenges';
import { gameRecord } from './conversations/gameRecord';
import { gameIdOf, quizIdOf } from './conversations/ofTheWeek';
import { questionRecord } from './conversations/questionRecord';
import { quizRecord } from './conversations/quizRecord';
import { collectionOf, PREVIEW_SIZE } from './library/collections';
import { recommendation } from './library/recommendations';

const collectionEntry = (call: Call, id: string): TodayItem => ({
  type: TodayItemType.Collection,
  item: collectionOf(call, id, PREVIEW_SIZE),
});

/** What the feed may hold, in display order; whatever is missing is left out. */
function entries(call: Call): (TodayItem | undefined)[] {
  const question = questionRecord(call, questionIdOf(call.day));
  const quiz = quizRecord(call, quizIdOf(call));
  const game = gameRecord(call, gameIdOf(call));
  const { hasChallenges = true, hasRecommendedForYou = false } = call.me.capabilities ?? {};
  return [
    question && { type: TodayItemType.Question, item: question },
    { type: TodayItemType.NewDailyConversationBand, item: null },
    call.partner ? undefined : { type: TodayItemType.PairingCard, item: null },
    hasRecommendedForYou
      ? { type: TodayItemType.RecommendedForYou, item: recommendation(call) }
      : undefined,
    quiz && { type: TodayItemType.Quiz, item: quiz },
    game && { type: TodayItemType.CoupleGame, item: game },
    hasChallenges ? { type: TodayItemType.Challenge, item: challengeRecord(call) } : undefined,
    ...['firststeps', QUESTION_PACK_COLLECTION_ID, collectionIdOf(call.day)].map(id =>
      collectionEntry(call, id),
    ),
  ];
}

export const todayRoutes = [
  route('GET', '/today', (call): TodayAnswer => ({
    today: entries(call).filter(entry => entry !== undefined),
  })),
];
