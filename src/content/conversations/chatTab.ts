import { useCurrentPairing } from '@/core/profile';
import {
  ChatTabStatus,
  ConversationType,
  type ConversationItem,
  type CoupleGameRecord,
  type ExerciseRecord,
  type QuizRecord,
} from '@contract/content';

/** Whether both partners have answered. */
export function getIsAnswered({ item, type }: { item?: ConversationItem; type: ConversationType }) {
  if (!item) return false;
  if (type === ConversationType.quiz) {
    const { userHappiness, partnerHappiness } = item as QuizRecord;
    return userHappiness !== undefined && partnerHappiness !== undefined;
  }
  if (type === ConversationType.tip) {
    const { status } = item as Partial<ExerciseRecord>;
    return Boolean(status?.user?.answer && status.partner?.answer);
  }
  const { hasUserAnswer, hasPartnerAnswer } = item as CoupleGameRecord;
  return Boolean(hasUserAnswer && hasPartnerAnswer);
}

/** The chat of a conversation opens once both have answered. */
export function useChatTabLockStatus(item: ConversationItem | undefined, type: ConversationType) {
  const { isTwained } = useCurrentPairing();
  if (!isTwained) return ChatTabStatus.untwained;
  return getIsAnswered({ item, type }) ? ChatTabStatus.unlocked : ChatTabStatus.awaiting;
}
