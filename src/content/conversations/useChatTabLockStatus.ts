import { useCurrentPairing } from '@/core/profile';
import { ChatTabStatus, type ConversationItem, type ConversationType } from '@contract/content';

import { getIsAnswered } from '../rules';

/** The chat of a conversation opens once both have answered. */
export function useChatTabLockStatus(item: ConversationItem | undefined, type: ConversationType) {
  const { isTwained } = useCurrentPairing();
  if (!isTwained) return ChatTabStatus.untwained;
  return getIsAnswered({ item, type }) ? ChatTabStatus.unlocked : ChatTabStatus.awaiting;
}
