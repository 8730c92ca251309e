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
 * The partner may begin or end the pairing at any time. The chat is the first to tell: it adds the user to the
 * couple's channel, or removes the user from it.
 */
function useRefreshPairing() {
  const refreshUser = useRefreshUser();
  const { isTwained } = useCurrentPairing();
  const { run } = useTask<'refresh'>();
  const refresh = () => void run('refresh', refreshUser);
  useChatEventListener(['notification.added_to_channel'], () => {
    if (!isTwained) refresh();
  });
  useChatEventListener(
    ['notification.removed_from_channel', 'notification.channel_deleted'],
    refresh,
  );
}

function Background() {
  useDeliverMessages();
  useRefreshPairing();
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
