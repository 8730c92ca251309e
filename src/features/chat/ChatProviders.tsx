import { useEffect, type ReactNode } from 'react';

import { useTask } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useRefreshUser } from '@/features/accounts';

import { CoupleChannelProvider } from './channels/CoupleChannelProvider';
import {
  ChatClientProvider,
  useChatClient,
  useChatEventListener,
} from './client/ChatClientProvider';
import { deliverMessages } from './outbox/deliver';
import { outbox } from './outbox/outbox';

/**
 * When the partner ends the pairing, the user is removed from the chat channels. That event arrives
 * first, so it refreshes the user's data.
 */
function useRefreshWhenUnpaired() {
  const refreshUser = useRefreshUser();
  const { run } = useTask<'refresh'>();
  useChatEventListener(
    ['notification.removed_from_channel', 'notification.channel_deleted'],
    () => void run('refresh', refreshUser),
  );
}

function Background() {
  useDeliverMessages();
  useRefreshWhenUnpaired();
  return null;
}

/** Provides the chat to the whole app while a user is signed in. */
export const ChatProviders = ({ children }: { children: ReactNode }) => (
  <ChatClientProvider>
    <CoupleChannelProvider>
      <Background />
      {children}
    </CoupleChannelProvider>
  </ChatClientProvider>
);

/** Sends queued messages, on whatever screen the user is. Messages to a former partner are deleted. */
function useDeliverMessages() {
  const { chatClient, isConnected } = useChatClient();
  const { isTwained, coupleId } = useCurrentPairing();

  useEffect(() => {
    outbox.keepOnly(isTwained ? coupleId : undefined);
    if (!chatClient || !isConnected || !isTwained) return;
    return deliverMessages(chatClient, coupleId);
  }, [chatClient, isConnected, isTwained, coupleId]);
}
