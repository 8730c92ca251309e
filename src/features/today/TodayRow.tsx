import { RecommendedForYou } from '@/features/recommendations';
import { HappyAnniversaryCard } from '@/features/specialDates';
import { TodayItemType, type TodayItem } from '@contract/content';

import { DailyConversationTimer } from './DailyConversationTimer';
import { PairingPendingTask, usePendingTasks } from './pairing';
import {
  TodayChallenge,
  TodayCollection,
  TodayCoupleGame,
  TodayQuestion,
  TodayQuiz,
} from './sections';

function PairingRow() {
  const { hasPairingPendingTask } = usePendingTasks();
  return hasPairingPendingTask ? <PairingPendingTask /> : null;
}

/** Draws one entry of the feed; some kinds have nothing to show here. */
export function TodayRow({ entry: { type, item, first } }: { entry: TodayItem }) {
  switch (type) {
    case TodayItemType.HappyAnniversary:
      return <HappyAnniversaryCard />;
    case TodayItemType.Question:
      return item && <TodayQuestion question={item} first={first} />;
    case TodayItemType.PairingCard:
      return <PairingRow />;
    case TodayItemType.NewDailyConversationBand:
      return <DailyConversationTimer />;
    case TodayItemType.RecommendedForYou:
      return item && <RecommendedForYou recommendation={item} />;
    case TodayItemType.Quiz:
      return item && <TodayQuiz partnerQuiz={item} first={first} />;
    case TodayItemType.CoupleGame:
      return item && <TodayCoupleGame coupleGame={item} first={first} />;
    case TodayItemType.Collection:
      return item && <TodayCollection collection={item} first={first} />;
    case TodayItemType.Challenge:
      return item && <TodayChallenge challenge={item} />;
    default:
      return null;
  }
}
