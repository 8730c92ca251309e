import { TodayItemType, type TodayItem } from '@contract/content';

import { DailyConversationTimer } from './DailyConversationTimer';
import { PairingPendingTask, usePendingTasks } from './PairingPendingTask';

function PairingRow() {
  const { hasPairingPendingTask } = usePendingTasks();
  return hasPairingPendingTask ? <PairingPendingTask /> : null;
}

/** Draws one entry of the feed; some kinds have nothing to show here. */
export function TodayRow({ entry }: { entry: TodayItem }) {
  switch (entry.type) {
    case TodayItemType.PairingCard:
      return <PairingRow />;
    case TodayItemType.NewDailyConversationBand:
      return <DailyConversationTimer />;
    default:
      return null;
  }
}
