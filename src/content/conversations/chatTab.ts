import { ChatApi } from '@/core/api';
import { useApiImmutable } from '@/core/cache';
import { useCurrentPairing } from '@/core/profile';
import { dataOf } from '@/core/requests';
import {
  ChatTabStatus,
  type ConversationItem,
  type ConversationType,
  type ConversationIdentity,
} from '@contract/content';

import { getIsAnswered } from '../rules';

/** The chat of a conversation opens once both have answered. */
export function useChatTabLockStatus(item: ConversationItem | undefined, type: ConversationType) {
  const { isTwained } = useCurrentPairing();
  if (!isTwained) return ChatTabStatus.untwained;
  return getIsAnswered({ item, type }) ? ChatTabStatus.unlocked : ChatTabStatus.awaiting;
}

interface Options extends ConversationIdentity {
  shouldPerformRequest: boolean;
}

/** The id of a conversation's chat channel. It never changes, so it is requested only once. */
export function useGetConversationChannel({ id, type, shouldPerformRequest }: Options) {
  const { coupleId } = useCurrentPairing();
  const { data } = useApiImmutable(
    shouldPerformRequest ? `key_channel_${id}_${coupleId}` : null,
    () => dataOf(ChatApi.getChannelId(type, id), ({ channelId }) => channelId),
    // The user is waiting for the chat.
    { errorRetryInterval: 1000 },
  );
  return data;
}
