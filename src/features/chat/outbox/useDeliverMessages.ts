import { useEffect } from 'react';

import { useCurrentPairing } from '@/core/profile';

import { useChatClient } from '../client/ChatClientContext';
import { deliverMessages } from './deliver';
import { outbox } from './outbox';

/** Sends what the user writes, wherever in the app they are. What was written to a former partner goes. */
export function useDeliverMessages() {
  const { chatClient, isConnected } = useChatClient();
  const { isTwained, coupleId } = useCurrentPairing();

  useEffect(() => {
    outbox.keepOnly(isTwained ? coupleId : undefined);
    if (!chatClient || !isConnected || !isTwained) return;
    return deliverMessages(chatClient, coupleId);
  }, [chatClient, isConnected, isTwained, coupleId]);
}
