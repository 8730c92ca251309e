import { TodayItemType } from '../../contract/contentEnums';
import type { TodayItem } from '../../contract/contentToday';
import type { TodayAnswer } from '../../contract/progress';
import { questionIdOf } from '../content/questions';
import { route } from '../http/route';
import { questionRecord } from './questionRecord';
import { recommendation } from './recommendations';

export const todayRoutes = [
  route('GET', '/today', (call): TodayAnswer => {
    const question = questionRecord(call, questionIdOf(call.day));
    const today: (TodayItem | undefined)[] = [
      question && { type: TodayItemType.Question, item: question },
      { type: TodayItemType.NewDailyConversationBand, item: null },
      call.partner ? undefined : { type: TodayItemType.PairingCard, item: null },
      call.me.capabilities?.hasRecommendedForYou
        ? { type: TodayItemType.RecommendedForYou, item: recommendation(call) }
        : undefined,
    ];
    return { today: today.filter(entry => entry !== undefined) };
  }),
];
